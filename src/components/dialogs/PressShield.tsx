import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

/** Longer than the pause of a double tap, shorter than it takes to aim at something new. */
const DURATION = 250;

let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();
const tell = () => {
  for (const listener of listeners) listener();
};

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The second tap on a dialog's button must not press what appears beneath it. */
export function raisePressShield() {
  clearTimeout(timer);
  timer = setTimeout(() => {
    timer = undefined;
    tell();
  }, DURATION);
  tell();
}

/** Stands above the screens once and takes the presses that follow a dialog too soon. */
export function PressShield() {
  const isUp = useSyncExternalStore(subscribe, () => timer !== undefined);
  return isUp ? (
    <View testID="pressShield" onStartShouldSetResponder={() => true} style={styles.shield} />
  ) : null;
}

const styles = StyleSheet.create({ shield: StyleSheet.absoluteFill });
