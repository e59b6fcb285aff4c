import { StyleSheet, View } from 'react-native';
import { LegacyTText } from '@/components/text/LegacyTText';
import { color } from '@/kit/theme/colorPalette';

/** How many people wait for leave to e-mail photos. */
export function EmailRequestInfo({ count = 0 }: { count?: number }) {
  return (
    <View style={styles.pill}>
      <LegacyTText
        tl={count > 1 ? 'emailShield.newRequestCount.many' : 'emailShield.newRequestCount.one'}
        tp={{ count }}
        textStyle="footnote"
        color="white"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    paddingVertical: 6,
    paddingHorizontal: 25,
    borderRadius: 8,
    backgroundColor: color.blue,
    boxShadow: '0px 2px 3px rgba(0, 0, 0, 0.3)',
  },
});
