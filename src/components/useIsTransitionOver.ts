import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { isBrowser } from '@/platform/os';

/** A screen without an animation reports no end. A browser moves screens on a thread that rendering cannot hold up. */
const LONGEST_TRANSITION_MS = isBrowser ? 0 : 600;

/** False while the screen slides in, which heavy rendering would make stutter. */
export function useIsTransitionOver() {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const finish = () => setIsOver(true);
    const timer = setTimeout(finish, LONGEST_TRANSITION_MS);
    const stopListening = navigation.addListener('transitionEnd', finish);
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [navigation]);
  return isOver;
}
