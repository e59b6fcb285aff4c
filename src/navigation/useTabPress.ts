import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Hears presses on the tab that the caller stands on; `wasOpen` when that tab was in front already. */
export function useTabPress(onPress: (wasOpen: boolean) => void) {
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  const press = useEffectEvent(onPress);
  useEffect(() => navigation.addListener('tabPress', () => press(navigation.isFocused())), [navigation]);
}
