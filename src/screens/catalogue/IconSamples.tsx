/*
 * Shows the app icon followed by every glyph of the icon map, so a glyph added to the map appears
 * here by itself.
 */
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/kit/icons/AppIcon';
import { type GlyphName, iconGlyphMap } from '@/kit/icons/iconGlyphMap';
import { NIcon } from '@/kit/icons/NIcon';
import { color } from '@/kit/theme/colorPalette';

export function IconSamples() {
  // Object.keys is typed as returning plain strings, hence the cast to glyph names.
  return (
    <View style={styles.grid}>
      <AppIcon name="camera" variant="rounded" color={color.white} />
      {(Object.keys(iconGlyphMap) as GlyphName[]).map(name => (
        <NIcon key={name} name={name} size={24} color={color.grey900} accessibilityLabel={name} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } });
