import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Longer than the pause of a double tap, shorter than it takes to aim at something new. */
const SHIELDED_MS = 300;

const takePress = () => true;

/** Lies over a window that is opening: the second tap of a double tap would hit whatever slides past the finger. */
export function OpeningShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), SHIELDED_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp ? <View onStartShouldSetResponder={takePress} style={StyleSheet.absoluteFill} /> : null;
}
