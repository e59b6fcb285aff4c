import { useSelector } from 'react-redux';
import { getPageSize } from '@/components/contentList/contentPaging';
import * as types from '@/core/actionTypes';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { selectEmailPlaylist } from '@/state/viewer/contentViewerSelectors';

/** For when a decision has added or erased photos: the album lies open beneath these screens. */
export function useReloadEmailAlbum() {
  const dispatch = useAppDispatch();
  const playlistId = useSelector((state: RootState) => selectEmailPlaylist(state)?.id);
  return () => {
    dispatch({ type: types.GET_PLAYLISTS });
    if (playlistId === undefined) return;
    dispatch({
      type: types.GET_PLAYLIST_CONTENT,
      key: 'playlistContent_refresh',
      payload: { playlistId, offset: 0, size: getPageSize() },
    });
  };
}
