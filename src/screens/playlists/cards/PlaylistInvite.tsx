/*
 * Draws an invitation to a shared album: the covers, a veil over them with the question, and the
 * two answers. The hook useInvitationAnswer, given the member id, supplies both handlers and the
 * answer on its way, which goes to both buttons. The answers need a connection, so both are
 * disabled while the user is offline.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useLargeText } from '@/components/shownState';
import { fullNameOf } from '@/core/fullNameOf';
import type { PlaylistInvitation } from '@/core/records/playlistRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { KitText } from '@/kit/text/KitText';
import { Thumbnails } from '@/screens/playlists/shared/Thumbnails';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import { selectIsConnected } from '@/state/selectors';
import { InvitationAnswer } from './InvitationAnswer';
import { useInvitationAnswer } from './useInvitationAnswer';

/** Someone asks the user to join an album. */
export function PlaylistInvite({ invitation }: { invitation: PlaylistInvitation }) {
  const t = useTranslate();
  const largeText = useLargeText();
  const isOffline = !useSelector(selectIsConnected);
  // A missing album name becomes an empty string, because it is joined to the translated sentence
  // and would otherwise read "undefined".
  const { memberId, playlistName = '', coverUrls, owner } = invitation;
  const { accept, decline, busy } = useInvitationAnswer(memberId);
  const ownerFullname = fullNameOf(owner);
  // Only the first cover is tested: if it has no url, no covers are drawn, even if a later one has
  // a url.
  return (
    <View style={thumbnailStyles.thumbContainer} testID="PlaylistInvite">
      {coverUrls?.[0]?.url && (
        <View style={thumbnailStyles.touchContainer}>
          <Thumbnails thumbs={coverUrls} />
        </View>
      )}
      <View style={styles.veil}>
        <View style={styles.text}>
          <KitText
            textStyle={largeText ? 'body' : 'subhead'}
            color="textGrey"
            textAlign="center"
            numberOfLines={3}
          >
            {t('playlists.playlistInvited', { ownerFullname }) + playlistName}
          </KitText>
        </View>
        <View style={[styles.answers, busy && styles.busy]}>
          <InvitationAnswer answer="declining" busy={busy} disabled={isOffline} onPress={decline} />
          <InvitationAnswer answer="accepting" busy={busy} disabled={isOffline} onPress={accept} />
        </View>
      </View>
    </View>
  );
}

/**
 * While an answer is on its way the row of buttons takes no touches, in addition to the buttons
 * dropping their own handlers. The veil is 80 percent white, so the covers shimmer through behind
 * readable text.
 */
const styles = StyleSheet.create({
  veil: {
    flex: 1,
    margin: 10,
    paddingHorizontal: 12,
    paddingTop: 4,
    paddingBottom: 10,
    borderRadius: 6,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  text: { flex: 1, justifyContent: 'center' },
  answers: { flexDirection: 'row', gap: 12 },
  busy: { pointerEvents: 'none' },
});
