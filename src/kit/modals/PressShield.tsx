import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { steadyNow } from '@/core/steadyNow';
import { dialogGround } from './dialogGround';

/** Longer than the pause of a double tap, shorter than it takes to aim at something new, or to begin a swipe. */
const DURATION = 250;
/** The same for somebody slow, where nobody swipes at once: over a new window, and over a page that was there before. */
export const SLOW_TAP_MS = 400;

interface Shield {
  /** Each dialog that leaves gets a shield of its own. */
  id: number;
  /** Goes on with the ground of the dialog that has left. */
  isDark: boolean;
}

let shield: Shield | undefined;
let last = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
let endsAt = 0;
const listeners = new Set<() => void>();

function show(next: Shield | undefined) {
  shield = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function raise(next: Shield, durationMs: number) {
  clearTimeout(timer);
  timer = setTimeout(() => show(undefined), durationMs);
  endsAt = steadyNow() + durationMs;
  if (next !== shield) show(next);
}

/** The second tap on a dialog's button must not press what appears beneath it. */
export const raisePressShield = () =>
  raise({ id: ++last, isDark: true }, Math.max(DURATION, endsAt - steadyNow()));

/** Nor must one that opened a screen press something on that screen, or one on a page on which something is to open. */
export const raisePageShield = (durationMs = DURATION) =>
  raise(shield ?? { id: ++last, isDark: false }, durationMs);

/** Nor must one on what closes a window. */
export function useClosingShield(isOpen: boolean) {
  useLayoutEffect(() => (isOpen ? () => raisePageShield(SLOW_TAP_MS) : undefined), [isOpen]);
}

const takePress = () => true;

function FadingGround() {
  const opacity = useSharedValue(1);
  useEffect(() => {
    opacity.value = withTiming(0, { duration: DURATION - 50 });
  }, [opacity]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View onStartShouldSetResponder={takePress} style={[dialogGround, style]} />;
}

/**
 * Stands above the screens once. After a dialog it lets the darkened ground fade and takes the presses that come
 * too soon.
 */
export function PressShield() {
  const current = useSyncExternalStore(subscribe, () => shield);
  if (!current) return null;
  if (current.isDark) return <FadingGround key={current.id} />;
  return <View onStartShouldSetResponder={takePress} style={StyleSheet.absoluteFill} />;
}
