import { useEffect, useSyncExternalStore } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { dialogGround } from './dialogGround';

/** Longer than the pause of a double tap, shorter than it takes to aim at something new. */
const DURATION = 250;

/** Each dialog that leaves gets a shield of its own. */
let shield: number | undefined;
let last = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function show(next: number | undefined) {
  shield = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The second tap on a dialog's button must not press what appears beneath it. */
export function raisePressShield() {
  clearTimeout(timer);
  timer = setTimeout(() => show(undefined), DURATION);
  show(++last);
}

function FadingGround() {
  const opacity = useSharedValue(1);
  useEffect(() => {
    opacity.value = withTiming(0, { duration: DURATION - 50 });
  }, [opacity]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View onStartShouldSetResponder={() => true} style={[dialogGround, style]} />;
}

/**
 * Stands above the screens once. After a dialog it lets the darkened ground fade and takes the presses that come
 * too soon.
 */
export function PressShield() {
  const current = useSyncExternalStore(subscribe, () => shield);
  return current === undefined ? null : <FadingGround key={current} />;
}
