import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { useLargeText, useTextsVersion } from '@/components/shownState';
import type { PlaylistInvitation } from '@/core/records/playlistRecords';
import i18n from '@/i18n/i18n';
import { KitText } from '@/kit/text/KitText';
import { Thumbnails } from '@/screens/playlists/shared/Thumbnails';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import { selectIsConnected } from '@/state/selectors';
import { useInvitationAnswer } from './useInvitationAnswer';

/** Someone asks the user to join an album. */
export function PlaylistInvite({ invitation }: { invitation: PlaylistInvitation }) {
  useTextsVersion();
  const largeText = useLargeText();
  const isOffline = !useSelector(selectIsConnected);
  const { memberId, playlistName = '', coverUrls, owner } = invitation;
  const { accept, decline, busy } = useInvitationAnswer(memberId);
  const ownerFullname = `${owner?.firstName ?? ''} ${owner?.lastName ?? ''}`.trim();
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
            color="grey05"
            textAlign="center"
            numberOfLines={3}
          >
            {i18n.t('playlists.playlistInvited', { ownerFullname }) + playlistName}
          </KitText>
        </View>
        <View style={[styles.answers, busy && styles.busy]}>
          <ButtonCTA
            testID="reject_playlist_invite"
            size="medium"
            tl="common.decline"
            destructive
            disabled={isOffline}
            loading={busy === 'declining'}
            numberOfLines={1}
            onPress={decline}
            style={styles.answer}
          />
          <ButtonCTA
            testID="accept_playlist_invite"
            type="filled-rounded"
            size="medium"
            tl="common.accept"
            disabled={isOffline}
            loading={busy === 'accepting'}
            numberOfLines={1}
            onPress={accept}
            style={styles.answer}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    margin: 10,
    padding: 12,
    borderRadius: 6,
    backgroundColor: 'rgba(255, 255, 255, 0.88)',
  },
  text: { flex: 1, justifyContent: 'center' },
  answers: { flexDirection: 'row', gap: 12 },
  busy: { pointerEvents: 'none' },
  answer: { flex: 1, minWidth: 0, paddingHorizontal: 8 },
});
