/*
 * Renders two centred lines above the photos of a feed entry: the actor with the date, then the
 * place the photos went to.
 */
import { StyleSheet, View } from 'react-native';
import type { ActivityFeedItem } from '@/core/records/activityRecords';
import { dateInLanguage } from '@/i18n/dateInLanguage';
import { useTranslate } from '@/i18n/useTranslate';
import { Text } from '@/kit/text/Text';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY, FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { isIOS } from '@/platform/os';

/** Who added the photos, when, and where to. */
export function FeedSheetHeader({ entry: { type, timestamp = 0, data } }: { entry: ActivityFeedItem }) {
  const t = useTranslate();
  // Mailed photos get a fixed translated text even if the entry has a playlist name; other types
  // show that name, or an empty line without one.
  const place = type === 'email-photo-content' ? t('emailShield.emailedPhotos') : data?.playlistName;
  return (
    <View style={styles.header}>
      <Text style={styles.line}>
        {`${data?.actorName ?? ''} • ${dateInLanguage(timestamp, 'MMM D, YYYY')}`}
      </Text>
      <Text style={styles.line}>{place}</Text>
    </View>
  );
}

/**
 * The bold body font is chosen by family on iOS only, not by a font weight.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: 24, paddingVertical: 16, gap: 2 },
  line: {
    fontFamily: isIOS ? FONT_FAMILY_BODY_BOLD : FONT_FAMILY_BODY,
    fontSize: 15,
    textAlign: 'center',
    color: color.black,
  },
});
