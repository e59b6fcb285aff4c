/*
 * Fades content in over 800 ms while it rises 12 points in 400 ms, and hands back the animated
 * style for it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const OFFSET = 12;

/** Lets something rise into view each time its screen is opened. */
export function useFocusFadeUp() {
  const opacity = useSharedValue(0);
  const offset = useSharedValue(OFFSET);
  useFocusEffect(
    useCallback(() => {
      opacity.value = withTiming(1, { duration: 800 });
      offset.value = withTiming(0, { duration: 400 });
      return () => {
        // Put back without an animation on blur, so that the next focus starts hidden and lowered
        // again.
        opacity.value = 0;
        offset.value = OFFSET;
      };
    }, [opacity, offset]),
  );
  return useAnimatedStyle(() => ({ opacity: opacity.value, transform: [{ translateY: offset.value }] }));
}
