import { useCallback, useEffect, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const FADE_MS = 100;

/** A hidden overlay leaves the screen once it has faded, so that neither a touch nor a screen reader finds it. */
export function useOverlayDisplay() {
  const [isShown, setIsShown] = useState(true);
  const [hasFaded, setHasFaded] = useState(false);
  const opacity = useSharedValue(1);

  useEffect(() => {
    opacity.value = withTiming(isShown ? 1 : 0, { duration: FADE_MS, easing: Easing.linear });
    if (isShown) return setHasFaded(false);
    const timer = setTimeout(() => setHasFaded(true), FADE_MS);
    return () => clearTimeout(timer);
  }, [isShown, opacity]);

  return {
    isPresent: isShown || !hasFaded,
    fade: useAnimatedStyle(() => ({ opacity: opacity.value })),
    toggleDisplay: useCallback(() => setIsShown(before => !before), []),
    hideDisplay: useCallback(() => setIsShown(false), []),
  };
}
