/*
 * Draws a small red circle that is placed absolutely, so it takes no room from its siblings.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { zIndexRedDot } from '@/core/featureConstants';
import { color } from '@/kit/theme/colorPalette';

interface RedDotProps {
  scale?: number;
  margin?: number;
  position?: keyof typeof positions;
  style?: StyleProp<ViewStyle>;
}

/**
 * With left no vertical edge is set, so the parent's alignment decides the height.
 */
const positions = {
  topLeft: { top: 0, left: 0 },
  topRight: { top: 0, right: 0 },
  bottomLeft: { bottom: 0, left: 0 },
  bottomRight: { bottom: 0, right: 0 },
  left: { left: 0 },
} as const;

/** Marks its parent as new. */
export function RedDot({ scale = 1, margin = 0, position = 'topRight', style }: RedDotProps) {
  // The scale changes only what is drawn: at 0.9 the dot looks 9 wide, while its layout box stays
  // 10.
  return <View style={[styles.dot, { margin, transform: [{ scale }] }, positions[position], style]} />;
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: color.red,
    zIndex: zIndexRedDot,
    elevation: zIndexRedDot,
  },
});
