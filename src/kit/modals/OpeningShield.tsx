import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { steadyNow } from '@/core/steadyNow';
import { SLOW_TAP_MS } from './PressShield';

/** How long a finger rests. A browser presses what it leaves, not what it has touched. */
const TOUCH_MS = 200;

const takePress = () => true;

/**
 * Lies over a window that is opening: the second tap of a double tap would hit whatever slides past the finger. With a
 * new key it lies over one that changes its buttons.
 */
export function OpeningShield() {
  const [isUp, setIsUp] = useState(true);
  const touchedAt = useRef(Number.NEGATIVE_INFINITY);
  useEffect(() => {
    let timer = setTimeout(lower, SLOW_TAP_MS);
    function lower() {
      const restMs = touchedAt.current + TOUCH_MS - steadyNow();
      if (restMs > 0) timer = setTimeout(lower, restMs);
      else setIsUp(false);
    }
    return () => clearTimeout(timer);
  }, []);
  if (!isUp) return null;
  const noteTouch = () => {
    touchedAt.current = steadyNow();
  };
  return (
    <View
      onStartShouldSetResponder={takePress}
      onResponderGrant={noteTouch}
      style={StyleSheet.absoluteFill}
    />
  );
}
