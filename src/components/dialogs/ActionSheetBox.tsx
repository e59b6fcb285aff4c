import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '@/kit/theme/colorPalette';

/** The white panel of a sheet. */
export function ActionSheetBox({ children }: { children?: ReactNode }) {
  return <View style={styles.panel}>{children}</View>;
}

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    flexShrink: 1,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: color.white,
  },
});
