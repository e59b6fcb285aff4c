import { useAppNavigation } from '@/navigation/navigation';
import { PlaylistContentCount } from '@/screens/playlists/shared/PlaylistContentCount';
import { PlaylistTypeLabel } from '@/screens/playlists/shared/PlaylistTypeLabel';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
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
