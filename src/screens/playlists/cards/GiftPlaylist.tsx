/*
 * Fills the common AlbumCard for an album of a gift. It does no navigation itself: both presses
 * hand the playlist's id to callbacks from the parent.
 */
import { useTranslate } from '@/i18n/useTranslate';
import { PlaylistContentCount, useSpokenContentCount } from '@/screens/playlists/shared/PlaylistContentCount';
import { PlaylistTypeLabel, playlistTypeText } from '@/screens/playlists/shared/PlaylistTypeLabel';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import { AlbumCard } from './AlbumCard';
import type { PlaylistCardProps } from './playlistCardProps';

/** The card of an album that belongs to a gift. */
export function GiftPlaylist({ playlist, onPressMore, onPressPlaylist }: PlaylistCardProps) {
  const t = useTranslate();
  const { id } = playlist;
  // The word "gift" is both spoken in the details and drawn as the label, so a change of type has
  // to be made in both places. The card supplies the colors for the counts.
  return (
    <AlbumCard
      playlist={playlist}
      details={[...useSpokenContentCount(id), playlistTypeText(t, 'gift')]}
      renderCounts={colors => (
        <PlaylistContentCount id={id} {...colors} style={thumbnailStyles.contentDescription} />
      )}
      label={<PlaylistTypeLabel type="gift" />}
      onPress={() => onPressPlaylist(id)}
      onPressMore={() => onPressMore(id)}
    />
  );
}
