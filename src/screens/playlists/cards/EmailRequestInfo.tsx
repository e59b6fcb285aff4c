/*
 * Words the number of waiting e-mail requests, once for speech and once as a pill on the card.
 * Both forms go through textOf, so they use the same translation key for the same count.
 */
import { StyleSheet, View } from 'react-native';
import { LegacyTText } from '@/components/text/LegacyTText';
import type { Translate } from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';
import { isIOS } from '@/platform/os';

/**
 * A count of 1 picks the "one" key and 3 picks "many". A 0 would also pick "one", so
 * emailRequestText tests for it and the cards draw the pill only above 0.
 */
const textOf = (count: number) =>
  ({
    tl: count > 1 ? 'emailShield.newRequestCount.many' : 'emailShield.newRequestCount.one',
    tp: { count },
  }) as const;

/** Spoken with the card; nothing while nobody waits. */
export function emailRequestText(t: Translate, count: number) {
  const { tl, tp } = textOf(count);
  return count > 0 && t(tl, tp);
}

/** How many people wait for leave to e-mail photos. */
export function EmailRequestInfo({ count }: { count: number }) {
  return (
    <View style={styles.pill}>
      <LegacyTText {...textOf(count)} textStyle="footnote" color="white" />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    paddingTop: 6,
    paddingHorizontal: 25,
    borderRadius: 8,
    backgroundColor: color.blue,
    ...(isIOS
      ? { paddingBottom: 6.5, boxShadow: '0 2px 1.5px rgba(0, 0, 0, 0.4)' }
      : { paddingBottom: 7, elevation: 3 }),
  },
});
