import { useLayoutEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Fades a view in when it is first rendered and whenever one of the values changes. */
export function useFade(values: readonly unknown[] = []) {
  const opacity = useSharedValue(0);
  useLayoutEffect(() => {
    opacity.value = 0;
    opacity.value = withTiming(1, { duration: 400 });
  }, [opacity, ...values]);
  return useAnimatedStyle(() => ({ opacity: opacity.value }));
}
