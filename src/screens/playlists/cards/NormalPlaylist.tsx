/*
 * Fills the common AlbumCard for a plain album, shared or not. The sharing record decides on the
 * label and on one more spoken detail, and a press opens the content directly instead of through
 * the parent.
 */
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation } from '@/navigation/navigation';
import { PlaylistContentCount, useSpokenContentCount } from '@/screens/playlists/shared/PlaylistContentCount';
import { PlaylistTypeLabel, playlistTypeText } from '@/screens/playlists/shared/PlaylistTypeLabel';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import { AlbumCard } from './AlbumCard';
import type { PlaylistCardProps } from './playlistCardProps';

export function NormalPlaylist({ playlist, onPressMore }: PlaylistCardProps) {
  const t = useTranslate();
  const { push } = useAppNavigation();
  const { id, sharing } = playlist;
  const counts = useSpokenContentCount(id);
  // Without a sharing record there is no kind, so neither label nor extra detail; an owner gets
  // "sharedByMe" and a member gets "shared".
  const kind = sharing && (sharing.is_owner ? 'sharedByMe' : 'shared');
  return (
    <AlbumCard
      playlist={playlist}
      details={kind ? [...counts, playlistTypeText(t, kind)] : counts}
      renderCounts={colors => (
        <PlaylistContentCount id={id} {...colors} style={thumbnailStyles.contentDescription} />
      )}
      label={kind && <PlaylistTypeLabel type={kind} />}
      onPress={() => push('PlaylistContent', { playlistId: id })}
      onPressMore={() => onPressMore(id)}
    />
  );
}
