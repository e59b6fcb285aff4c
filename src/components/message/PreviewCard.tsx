import { StyleSheet, View, type ViewProps } from 'react-native';
import { color, transparentize } from '@/kit/theme/colorPalette';

/** The raised card on which a message and its picture show as their readers will see them; `style` sizes it. */
export function PreviewCard({ style, children, ...rest }: ViewProps) {
  return (
    <View {...rest} style={[styles.card, style]}>
      <View style={styles.clipped}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 8,
    backgroundColor: color.white,
    boxShadow: `0 2px 12px ${transparentize(color.mistBlue04, 60)}`,
  },
  // Clipping on the card itself would cut off its shadow.
  clipped: { flex: 1, borderRadius: 8, overflow: 'hidden' },
});
