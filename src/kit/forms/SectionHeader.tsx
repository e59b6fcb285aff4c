import { StyleSheet, View } from 'react-native';
import { KitText } from '@/kit/text/KitText';
import { color as palette } from '@/kit/theme/colorPalette';

interface SectionHeaderProps {
  text?: string | undefined;
  /** A colour value, not a palette name. */
  color?: string | undefined;
}

/** The title of one section of a list; nothing without a text. */
export function SectionHeader({ text, color = palette.mistBlue02 }: SectionHeaderProps) {
  if (!text) return null;
  return (
    <View style={[styles.band, { backgroundColor: color }]}>
      <KitText textStyle="caption1" color="textGrey" accessibilityRole="header">
        {text}
      </KitText>
    </View>
  );
}

const styles = StyleSheet.create({ band: { paddingLeft: 20, paddingVertical: 5 } });
