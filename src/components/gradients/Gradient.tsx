import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { type GradientColor, gradientColorTypes } from './gradientColors';

const left = { x: 0, y: 0 };
const right = { x: 1, y: 0 };

/** Fills its parent from left to right. */
export function Gradient({ gradientColor = 'standard' }: { gradientColor?: GradientColor | undefined }) {
  const colors = gradientColorTypes[gradientColor] ?? gradientColorTypes.standard;
  return <LinearGradient colors={colors} start={left} end={right} style={StyleSheet.absoluteFill} />;
}
