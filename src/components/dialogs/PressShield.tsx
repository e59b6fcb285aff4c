import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { dialogGround } from './dialogGround';

/** Longer than the pause of a double tap, shorter than it takes to aim at something new. */
const DURATION = 250;

interface Shield {
  /** Each dialog that leaves gets a shield of its own. */
  id: number;
  /** Goes on with the ground of the dialog that has left. */
  isDark: boolean;
}

let shield: Shield | undefined;
let last = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function show(next: Shield | undefined) {
  shield = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function raise(isDark: boolean, durationMs = DURATION) {
  clearTimeout(timer);
  timer = setTimeout(() => show(undefined), durationMs);
  show({ id: ++last, isDark });
}

/** The second tap on a dialog's button must not press what appears beneath it. */
export const raisePressShield = () => raise(true);

/** Nor must one that opened a screen press something on that screen, or one on a page on which something is to open. */
export function raisePageShield(durationMs?: number) {
  if (!shield) raise(false, durationMs);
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
