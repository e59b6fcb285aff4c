import { PlaylistContentCount } from '@/components/playlists/PlaylistContentCount';
import { PlaylistTypeLabel } from '@/components/playlists/PlaylistTypeLabel';
import { thumbnailStyles } from '@/components/playlists/thumbnailStyles';
import { AlbumCard } from './AlbumCard';
import type { PlaylistCardProps } from './playlistCardProps';

/** The card of an album that belongs to a gift. */
export function GiftPlaylist({ playlist, onPressMore, onPressPlaylist }: PlaylistCardProps) {
  const { id } = playlist;
  return (
    <AlbumCard
      playlist={playlist}
      renderCounts={colors => (
        <PlaylistContentCount id={id} {...colors} style={thumbnailStyles.contentDescription} />
      )}
      label={<PlaylistTypeLabel type="gift" />}
      onPress={() => onPressPlaylist(id)}
      onPressMore={() => onPressMore(id)}
    />
  );
}
