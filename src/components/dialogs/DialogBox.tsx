import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '@/kit/theme/colorPalette';
import { screenWidth } from '@/platform/screenSize';

interface DialogBoxProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function DialogBox({ children, style }: DialogBoxProps) {
  return <View style={[styles.card, style]}>{children}</View>;
}

export const dialogWidth = screenWidth * 0.75;

const styles = StyleSheet.create({
  card: {
    width: dialogWidth,
    minWidth: dialogWidth,
    maxWidth: dialogWidth,
    flexShrink: 1,
    borderRadius: 12,
    overflow: 'hidden',
    alignItems: 'stretch',
    backgroundColor: color.white,
  },
});
