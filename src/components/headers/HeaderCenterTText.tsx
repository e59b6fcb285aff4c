import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';

interface HeaderCenterTTextProps {
  tl?: TextKey | '';
  /** A second line, shown as it is. */
  text?: string;
}

/** The title keeps clear of a button on either side. */
const BUTTON_WIDTH = 50;

export function HeaderCenterTText({ tl, text }: HeaderCenterTTextProps) {
  const { width } = useWindowDimensions();
  if (!tl) return null;
  return (
    <View style={[styles.title, { maxWidth: width - 2 * BUTTON_WIDTH }]}>
      <NText
        tl={tl}
        typeScale="heading4"
        align="center"
        numberOfLines={1}
        adjustsFontSizeToFit
        accessibilityRole="header"
      />
      {!!text && <NText text={text} typeScale="bodyxs" color="mistBlue04" align="center" numberOfLines={1} />}
    </View>
  );
}

const styles = StyleSheet.create({ title: { alignItems: 'center', justifyContent: 'center' } });
