import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';

/** Covers the frame's screen with the reason why it shows nothing; without one the last photo stays in view. */
export function StatusScreen({ icon }: { icon?: GlyphName | undefined }) {
  if (!icon) return null;
  return (
    <View testID={`frameStatus-${icon}`} style={styles.cover}>
      <LumoraIcon name={icon} size={38} color="white" />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.mistBlue04,
  },
});
