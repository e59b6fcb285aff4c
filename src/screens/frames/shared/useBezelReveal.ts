import { useLayoutEffect, useRef, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** For the whole run of the application: a bezel fades in once and is simply there afterwards. */
const loadedBezels = new Set<string>();

/** Keeps a frame unseen until its bezel image has loaded. A frame in view stays while another bezel loads. */
export function useBezelReveal(key: string, canLoad: boolean) {
  const [isShown, setIsShown] = useState(loadedBezels.has(key));
  const opacity = useSharedValue(isShown ? 1 : 0);
  const drawnKey = useRef(key);

  useLayoutEffect(() => {
    drawnKey.current = key;
    const isKnown = loadedBezels.has(key);
    if (!isKnown && canLoad) return;
    opacity.value = isKnown ? 1 : 0;
    setIsShown(isKnown);
  }, [key, canLoad, opacity]);

  function onLoad() {
    if (drawnKey.current !== key) return;
    opacity.value = loadedBezels.has(key) ? 1 : withTiming(1);
    loadedBezels.add(key);
    setIsShown(true);
  }
  return { isShown, onLoad, fade: useAnimatedStyle(() => ({ opacity: opacity.value })) };
}
