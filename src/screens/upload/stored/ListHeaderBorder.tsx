import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { color } from '@/kit/theme/colorPalette';

const FULL_AT = 30;

/** The line under a heading, which appears as the list slides beneath it. */
export function ListHeaderBorder({ scroll }: { scroll: SharedValue<number> }) {
  const fading = useAnimatedStyle(() => ({ opacity: Math.min(1, Math.max(0, scroll.value / FULL_AT)) }));
  return <Animated.View style={[styles.line, fading]} />;
}

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: color.borderBase } });
