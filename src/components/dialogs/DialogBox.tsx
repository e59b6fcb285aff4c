import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '@/kit/theme/colorPalette';
import { useDialogWidth } from './dialogWidths';

interface DialogBoxProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function DialogBox({ children, style }: DialogBoxProps) {
  const width = useDialogWidth();
  const widths = { width, minWidth: width, maxWidth: width };
  return <View style={[styles.card, widths, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    borderRadius: 12,
    overflow: 'hidden',
    alignItems: 'stretch',
    backgroundColor: color.white,
  },
});
