import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '@/kit/theme/colorPalette';

/** The icon at the start of a row that leads to photos or to a new album. */
export const SourceDisc = ({ children }: { children: ReactNode }) => (
  <View style={styles.disc}>{children}</View>
);

const styles = StyleSheet.create({
  disc: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
    boxShadow: '0px 1px 5px rgba(64, 85, 105, 0.25)',
  },
});
