import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GOOGLE_PHOTOS } from '@/core/playlists/playlistConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation } from '@/navigation/navigation';
import { EmptyIconThumbnail } from '@/screens/playlists/shared/EmptyIconThumbnail';
import { PlaylistContentCount, useSpokenContentCount } from '@/screens/playlists/shared/PlaylistContentCount';
import { PlaylistTypeLabel, playlistTypeText } from '@/screens/playlists/shared/PlaylistTypeLabel';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import { useRelayedUrl } from '@/screens/playlists/shared/useRelayedUrl';
import type { RootState } from '@/state/rootState';
import { selectDynamicPlaylistStatus } from '@/state/selectors';
import { CoverCard } from './CoverCard';
import { countColors } from './countColors';
import { GooglePlaylistSyncStatus, useGoogleSyncText } from './GooglePlaylistSyncStatus';
import { lastSyncOf } from './googleSyncState';
import { ImageThumbnail } from './ImageThumbnail';
import { PlaylistTitle } from './PlaylistTitle';
import type { PlaylistCardProps } from './playlistCardProps';

/** The card of a playlist that the service fills from the user's account elsewhere. */
export function DynamicPlaylist({ playlist, onPressMore }: PlaylistCardProps) {
  const t = useTranslate();
  const { push } = useAppNavigation();
  const relayedUrl = useRelayedUrl();
  const { id, name, type, picture_count: count = 0 } = playlist;
  const isGoogle = type === GOOGLE_PHOTOS;
  const isNew = useSelector((state: RootState) => {
    const record = selectDynamicPlaylistStatus(state)[id];
    return !record?.status && !lastSyncOf(record);
  });
  const withBackground = count > 0;
  const isLoading = !withBackground && isNew;
  const colors = countColors(withBackground);
  const counts = useSpokenContentCount(id);
  const syncText = useGoogleSyncText(id);
  return (
    <CoverCard
      name={name}
      details={[...counts, isGoogle && syncText, playlistTypeText(t, type)]}
      withBackground={withBackground}
      cover={
        withBackground ? (
          <ImageThumbnail id={id} createUrlParameter={isGoogle ? relayedUrl : undefined} />
        ) : (
          <EmptyIconThumbnail loading={isLoading} />
        )
      }
      labels={<PlaylistTypeLabel type={type} />}
      onPress={() => push('PlaylistContent', { playlistId: id })}
      onPressMore={() => onPressMore(id)}
      moreGuard={{ throttleTime: 500 }}
    >
      <PlaylistTitle title={name} withBackground={withBackground} />
      <View style={[thumbnailStyles.contentDescription, styles.lines]}>
        {!isLoading && <PlaylistContentCount id={id} {...colors} />}
        {isGoogle && <GooglePlaylistSyncStatus id={id} color={colors.color} />}
      </View>
    </CoverCard>
  );
}

// A long state goes on a line of its own.
const styles = StyleSheet.create({ lines: { flexWrap: 'wrap', columnGap: 4 } });
