/*
 * Shows the colours of the palette as a wrapping grid of bordered swatches with their names, so
 * that even white can be told from the page.
 */
import { StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import { color } from '@/kit/theme/colorPalette';

/**
 * Palette entries that are not plain strings cannot fill a swatch and are dropped: flatMap turns
 * each of them into an empty list.
 */
const values = Object.entries(color).flatMap(([name, value]) =>
  typeof value === 'string' ? [[name, value] as const] : [],
);

export function ColorSamples() {
  return (
    <View style={styles.grid}>
      {values.map(([name, value]) => (
        <View key={name} style={styles.entry}>
          <View style={[styles.swatch, { backgroundColor: value }]} />
          <NText typeScale="bodyxss" text={name} numberOfLines={1} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  entry: { width: 80 },
  swatch: { height: 32, borderRadius: 8, borderWidth: 1, borderColor: color.mistBlue03 },
});
