import { StyleSheet } from 'react-native';
import { useLargeText } from '@/components/shownState';
import { Text } from '@/kit/text/Text';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';

/** A tab's title. It may use the tab's padding, and shrinks before it is cut. */
export function TabBarLabel({ color, children }: { color: string; children: string }) {
  const fontSize = useLargeText() ? 12 : 10;
  return (
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      // Larger ones would shrink here and there, and five sizes stand side by side.
      maxFontSizeMultiplier={1.1}
      style={[styles.label, { color, fontSize }]}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  label: {
    alignSelf: 'stretch',
    flexShrink: 0,
    marginHorizontal: -4,
    maxWidth: '120%',
    fontFamily: FONT_FAMILY_BODY,
    fontWeight: '500',
    lineHeight: 16,
    textAlign: 'center',
  },
});
