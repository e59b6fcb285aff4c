import { CONTENT_PAGE_SIZE } from '@/core/playlists/playlistConstants';
import { useShownPlaylist } from '@/screens/playlists/shared/contentScreen';
import { usePlaylistPager } from '@/screens/playlists/shared/usePlaylistPager';

/** The loaded items of a playlist, and one further page at a time. With a frame's id it is read through that frame. */
export function usePlaylistPages(playlistId: number, frameId?: number) {
  const { playlist, page, slides } = useShownPlaylist(playlistId);
  const { loadMore } = usePlaylistPager({ playlistId, frameId, page, size: CONTENT_PAGE_SIZE });
  return {
    playlist,
    slides,
    pages: { hasNext: !!page?.hasNext, outdated: page?.outdated, onEndReached: loadMore },
  };
}
