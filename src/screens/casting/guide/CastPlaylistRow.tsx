/*
 * Draws one playlist as a row with its thumbnail, name and photo count, and hands its id to the
 * parent when pressed. The row is given just the id and reads the record and the count from the
 * store, so a change to a playlist reaches its row without new props from the list. The playlist's
 * type then decides the placeholder icon, the alternate title and whether the thumbnail gets the
 * relayed URL.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ActionButton } from '@/components/buttons/ActionButton';
import { NText } from '@/components/text/NText';
import { FAVORITE, GOOGLE_PHOTOS } from '@/core/playlists/playlistConstants';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { IconCount } from '@/screens/playlists/shared/IconCount';
import { PlaylistMiniThumbnail } from '@/screens/playlists/shared/PlaylistMiniThumbnail';
import { emptyPlaceholderIcons, playlistAlternateName } from '@/screens/playlists/shared/playlistKinds';
import { useRelayedUrl } from '@/screens/playlists/shared/useRelayedUrl';
import { useCreateSelectPlaylistById, useCreateSelectPlaylistContentCountById } from '@/state/selectors';

interface CastPlaylistRowProps {
  playlistId: number;
  onPress: (playlistId: number) => void;
}

/**
 * Renders are skipped while the id and onPress stay the same, so a parent that passes a new
 * function each time loses the benefit.
 */
export const CastPlaylistRow = memo(function CastPlaylistRow({ playlistId, onPress }: CastPlaylistRowProps) {
  const relayedUrl = useRelayedUrl();
  const playlist = useSelector(useCreateSelectPlaylistById({ playlistId }));
  // A count that the selector cannot give is shown as 0.
  const count = useSelector(useCreateSelectPlaylistContentCountById({ playlistId })) ?? 0;
  // Always a string, so it can index both lookup tables even without a record; a type that has no
  // icon of its own gets 'playlist'.
  const kind = playlist?.type ?? '';
  return (
    <ActionButton
      id="castPlaylist"
      throttleTime={1200}
      onPress={() => onPress(playlistId)}
      style={styles.row}
    >
      <PlaylistMiniThumbnail
        playlistId={playlistId}
        iconName={emptyPlaceholderIcons[kind] ?? 'playlist'}
        createUrlParameter={kind === GOOGLE_PHOTOS || kind === FAVORITE ? relayedUrl : undefined}
      />
      <View style={styles.texts}>
        <NText tl={playlistAlternateName[kind]} text={playlist?.name} numberOfLines={1} />
        <IconCount iconName="photo-small" count={count} />
      </View>
      <LumoraIcon name="chevron-right" size={20} color="neutralLight" />
    </ActionButton>
  );
});

const styles = StyleSheet.create({
  row: { height: 84, flexDirection: 'row', gap: 16, paddingVertical: 0 },
  texts: { flex: 1, gap: 2 },
});
