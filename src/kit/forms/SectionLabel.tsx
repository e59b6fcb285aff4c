import { StyleSheet, View } from 'react-native';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';

interface SectionLabelProps {
  text: string;
  /** Space around the band and a line along its top. */
  withMargin?: boolean | undefined;
  mobileLegibilityDisabled?: boolean | undefined;
}

/** The band above a group of settings. */
export function SectionLabel({ text, withMargin = true, mobileLegibilityDisabled }: SectionLabelProps) {
  return (
    <View style={[styles.band, withMargin && styles.apart]}>
      <KitText
        accessibilityRole="header"
        textStyle={mobileLegibilityDisabled ? 'caption1' : 'callout'}
        color="textGrey"
      >
        {text}
      </KitText>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingVertical: 4, backgroundColor: color.mistBlue02 },
  apart: { marginVertical: 8, borderTopWidth: 1, borderTopColor: color.mistBlue03 },
});
