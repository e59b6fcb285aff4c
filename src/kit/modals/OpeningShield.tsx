import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { steadyNow } from '@/core/steadyNow';
import { SLOW_TAP_MS } from './PressShield';

/** A browser presses what a finger leaves, not what it has touched, and does so just after. */
const CLICK_MS = 100;
/** By then it is no tap any more. */
const LONGEST_TAP_MS = 600;

const takePress = () => true;

/**
 * Lies over a window that is opening: the second tap of a double tap would hit whatever slides past the finger. With a
 * new key it lies over one that changes its buttons.
 */
export function OpeningShield() {
  const [isUp, setIsUp] = useState(true);
  const endsAt = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    endsAt.current = steadyNow() + SLOW_TAP_MS;
    timer.current = setTimeout(() => setIsUp(false), SLOW_TAP_MS);
    return () => clearTimeout(timer.current);
  }, []);
  if (!isUp) return null;
  const stayFor = (ms: number) => () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsUp(false), Math.max(ms, endsAt.current - steadyNow()));
  };
  return (
    <View
      onStartShouldSetResponder={takePress}
      onResponderGrant={stayFor(LONGEST_TAP_MS)}
      onResponderRelease={stayFor(CLICK_MS)}
      style={StyleSheet.absoluteFill}
    />
  );
}
