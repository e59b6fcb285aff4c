/*
 * Fills the shared `EditableContent` for the playlist of e-mailed photos: title, header sizes, an
 * overlay, and switches for what is not offered here. The playlist's name doubles as the e-mail
 * address, so the same string is shown and copied. Waiting requests select the taller header, and
 * the overlay's request list is placed by the position that `EditableContent` hands to
 * `renderOverlay`. Ownership is fixed to true instead of being read from the sharing record.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { clipboard } from '@/platform/clipboard';
import { EmailRequestList } from '@/screens/emailSenders/shared/EmailRequestList';
import { EmailShieldSettingsNotice } from '@/screens/emailSenders/shared/EmailShieldSettingsNotice';
import { type ContentScreenProps, useShownPlaylist } from '@/screens/playlists/shared/contentScreen';
import { PlaylistContentCount } from '@/screens/playlists/shared/PlaylistContentCount';
import { useToast } from '@/state/notifications/toastHooks';
import { selectEmailRequestsCount } from '@/state/selectors';
import { EditableContent } from './EditableContent';

const header = { titleOffset: 40, height: 120, spinner: 100, barHeight: 56 };
/** With room for the card of the waiting senders. */
const tallHeader = { ...header, titleOffset: 90, height: 170 };

/** The photos that people mailed to the user's address, which is the playlist's name. */
export function EmailPlaylistContent({ playlistId, type }: ContentScreenProps) {
  const { playlist } = useShownPlaylist(playlistId);
  // Only whether there are requests matters, not how many: a count of 0 keeps the normal header,
  // while 1 or 30 both give the tall one, which adds 50 to the height and to the title's offset
  // alike.
  const hasRequests = !!useSelector(selectEmailRequestsCount);
  return (
    <EditableContent
      playlistId={playlistId}
      type={type}
      header={hasRequests ? tallHeader : header}
      title={
        <>
          <NText
            tl="emailShield.emailedPhotos"
            typeScale="heading1"
            align="center"
            mt={-12}
            numberOfLines={1}
            allowFontScaling={false}
            accessibilityRole="header"
          />
          <EmailCopyButton email={playlist?.name ?? ''} />
          <PlaylistContentCount id={playlistId} iconSize={24} withSeparator />
        </>
      }
      isOwner
      canReorder={false}
      withUploadStrip={false}
      renderOverlay={position => (
        <>
          <EmailRequestList {...position} />
          <EmailShieldSettingsNotice />
        </>
      )}
    />
  );
}

function EmailCopyButton({ email }: { email: string }) {
  const t = useTranslate();
  const toast = useToast();
  // The toast follows the copying at once and does not depend on an answer from the clipboard.
  function copy() {
    clipboard.setText(email);
    toast.say(t('emailShield.emailCopied'));
  }
  return (
    <GuardedButton testID="btnCopyEmail" hitSlop={25} onPress={copy} style={styles.address}>
      <LumoraIcon name="copy" testID="Copy" size={22} color="blue" />
      <NText
        text={email}
        typeScale="heading6"
        numberOfLines={1}
        allowFontScaling={false}
        style={styles.text}
      />
    </GuardedButton>
  );
}

/**
 * The row is capped at the full width and the text may shrink, so a long address is cut to its one
 * line while the icon keeps its size.
 */
const styles = StyleSheet.create({
  address: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  text: { flexShrink: 1 },
});
