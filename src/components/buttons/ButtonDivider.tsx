/*
 * Draws the line as the top border of an empty view, so it adds only its own thickness to the
 * stack.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '@/kit/theme/colorPalette';

/** The hairline between stacked buttons. */
export const ButtonDivider = memo(function ButtonDivider() {
  return <View style={styles.line} />;
});

const styles = StyleSheet.create({
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: color.mistBlue03, zIndex: 1 },
});
