import { PlaylistContentCount } from '@/components/playlists/PlaylistContentCount';
import { PlaylistTypeLabel } from '@/components/playlists/PlaylistTypeLabel';
import { thumbnailStyles } from '@/components/playlists/thumbnailStyles';
import { useAppNavigation } from '@/navigation/navigation';
import { AlbumCard } from './AlbumCard';
import type { PlaylistCardProps } from './playlistCardProps';

export function NormalPlaylist({ playlist, onPressMore }: PlaylistCardProps) {
  const { push } = useAppNavigation();
  const { id, sharing } = playlist;
  return (
    <AlbumCard
      playlist={playlist}
      renderCounts={colors => (
        <PlaylistContentCount id={id} {...colors} style={thumbnailStyles.contentDescription} />
      )}
      label={sharing && <PlaylistTypeLabel type={sharing.is_owner ? 'sharedByMe' : 'shared'} />}
      onPress={() => push('PlaylistContent', { playlistId: id })}
      onPressMore={() => onPressMore(id)}
    />
  );
}
