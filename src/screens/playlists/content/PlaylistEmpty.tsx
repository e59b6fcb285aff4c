/*
 * Chooses what stands in place of the items when a playlist's list is empty. The checks run in a
 * fixed order: offline with nothing known, the e-mail playlist with a look of its own, a count
 * that contradicts emptiness, and finally the texts for the type.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { OfflineEmpty } from '@/components/contentList/OfflineEmpty';
import { NText } from '@/components/text/NText';
import { EMAIL_PLAYLIST, FAVORITE, NORMAL } from '@/core/playlists/playlistConstants';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { ContentGridEmpty } from '@/kit/templates/ContentGridEmpty';
import { selectIsConnected } from '@/state/selectors';

interface EmptyTexts {
  icon?: GlyphName;
  title?: TextKey;
  description?: TextKey;
}

/**
 * An entry names only what differs: a missing icon becomes "photos", and a missing title or
 * description is left out.
 */
const texts = new Map<string, EmptyTexts>([
  [FAVORITE, { icon: 'like', description: 'playlists.favoritesLikedPhotos' }],
  [NORMAL, { title: 'playlists.emptyPlaylist', description: 'contents.letsAddFirstPhoto' }],
  ['all', { title: 'contents.noPhotos' }],
]);
/**
 * Used for types without an entry. It has the title of a normal playlist but does not invite the
 * user to add a first photo.
 */
const others: EmptyTexts = { title: 'playlists.emptyPlaylist' };

/** `count` is absent while nothing is known about the playlist. */
export function PlaylistEmpty({ type = NORMAL, count }: { type?: string; count?: number }) {
  const t = useTranslate();
  const isConnected = useSelector(selectIsConnected);
  // A known count, even 0, is enough to go on while offline; only when it is absent can nothing be
  // said about the playlist.
  if (!isConnected && count === undefined) return <OfflineEmpty />;
  // Comes before the check of `count`, so the hint about the address is shown whatever the count
  // says.
  if (type === EMAIL_PLAYLIST) {
    return (
      <View style={styles.email}>
        <LumoraIcon name="email" testID="Email" size={100} color="mistBlue03" />
        <NText tl="emailShield.onboarding.useAboveEmail" color="grey04" align="center" />
      </View>
    );
  }
  // With a count of 5 and no items in the list, calling the playlist empty would be untrue, so
  // nothing is drawn.
  if (count) return null;
  const { icon = 'photos', title, description } = texts.get(type) ?? others;
  return (
    <View style={styles.box}>
      <ContentGridEmpty>
        <ContentGridEmpty.Icon name={icon} />
        {title && <ContentGridEmpty.Title>{t(title)}</ContentGridEmpty.Title>}
        {description && <ContentGridEmpty.Description>{t(description)}</ContentGridEmpty.Description>}
      </ContentGridEmpty>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
  email: { marginTop: 60, paddingHorizontal: 50, alignItems: 'center', gap: 15 },
});
