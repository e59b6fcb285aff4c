/*
 * Fills an empty playlist section with a hint that depends on the playlist's type. Mailed-in
 * photos get their address to copy, favorites a line about liking, and the others two numbered
 * lines with the limits for photos and videos. The playlist is looked up in the store by its id.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import type { CopiedToastHandle } from '@/components/useCopiedFade';
import { EMAIL_PLAYLIST, FAVORITE } from '@/core/playlists/playlistConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { clipboard } from '@/platform/clipboard';
import { selectIsExtendedVideoEnabled, useCreateSelectPlaylistById } from '@/state/selectors';
import { EmailCopiedToast } from './EmailCopiedToast';
import { EMPTY_HEIGHT } from './frameSections';

const Line = ({ text, color }: { text: string; color?: 'blue' }) => (
  <KitText textAlign="center" color={color} style={styles.text}>
    {text}
  </KitText>
);

function EmailHint({ email }: { email: string }) {
  const t = useTranslate();
  const toast = useRef<CopiedToastHandle>(null);
  // The ref reaches the toast's show method directly, so copying needs no state and no re-render
  // of this hint; the optional call covers a toast that is not mounted.
  function copy() {
    clipboard.setText(email);
    toast.current?.show();
  }
  // The toast places itself against this view, so it has to stay a child of it to appear above the
  // address.
  return (
    <View style={styles.email}>
      <GuardedButton testID="btnCopyEmail" throttleTime={4000} onPress={copy} style={styles.copy}>
        <LumoraIcon name="copy" testID="Copy" size={30} color="blue" style={styles.icon} />
        <Line text={email} color="blue" />
      </GuardedButton>
      <Line text={t('emailShield.onboarding.useAboveEmail')} />
      <EmailCopiedToast ref={toast} />
    </View>
  );
}

/** Says how items get into a playlist that has none. */
export function FramePlaylistEmpty({ playlistId }: { playlistId: number }) {
  const t = useTranslate();
  const playlist = useSelector(useCreateSelectPlaylistById({ playlistId }));
  const hasLongVideos = useSelector(selectIsExtendedVideoEnabled);
  // The flag only picks the translation key for the second line; the photo limit is the same text
  // for everyone.
  const videoLimit = hasLongVideos
    ? 'contents.maxVideoTimeSubscriberSupported'
    : 'contents.maxVideoTimeSupported';
  // A playlist that the store lacks is neither favorite nor e-mail, and so gets the photos icon
  // and the two limits.
  const isFavorite = playlist?.type === FAVORITE;
  // The playlist of mailed-in photos is named after its address.
  if (playlist?.type === EMAIL_PLAYLIST) {
    return (
      <View style={styles.box}>
        <EmailHint email={playlist.name} />
      </View>
    );
  }
  return (
    <View style={styles.box}>
      <LumoraIcon
        name={isFavorite ? 'like' : 'photos'}
        testID="Empty"
        size={60}
        color="mistBlue03"
        style={styles.icon}
      />
      {isFavorite ? (
        <Line text={t('playlists.favoritesLikedPhotos')} />
      ) : (
        <>
          <Line text={`1 ) ${t('contents.maxPlaylistPhotosSupported')}`} />
          <Line text={`2 ) ${t(videoLimit)}`} />
        </>
      )}
    </View>
  );
}

/**
 * The box has a fixed height shared through frameSections, so a longer or shorter hint does not
 * change the space it takes.
 */
const styles = StyleSheet.create({
  box: { height: EMPTY_HEIGHT, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  email: { paddingHorizontal: 36, gap: 4 },
  copy: { alignItems: 'center' },
  icon: { marginBottom: 10 },
  text: { fontSize: 14 },
});
