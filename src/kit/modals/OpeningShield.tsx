import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SLOW_TAP_MS } from './PressShield';

const takePress = () => true;

/** Lies over a window that is opening: the second tap of a double tap would hit whatever slides past the finger. */
export function OpeningShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), SLOW_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp ? <View onStartShouldSetResponder={takePress} style={StyleSheet.absoluteFill} /> : null;
}
