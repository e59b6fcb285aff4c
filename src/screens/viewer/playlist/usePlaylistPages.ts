import { useEffect, useEffectEvent, useRef } from 'react';
import { useShownPlaylist } from '@/components/contentList/contentScreen';
import { useWholeList } from '@/components/contentList/useWholeList';
import { GET_PLAYLIST_CONTENT } from '@/core/actionTypes';
import { CONTENT_PAGE_SIZE } from '@/core/playlists/playlistConstants';
import { useAppDispatch } from '@/state/useAppDispatch';

/** The loaded items of a playlist, and one further page at a time. With a frame's id it is read through that frame. */
export function usePlaylistPages(playlistId: number, frameId?: number) {
  const dispatch = useAppDispatch();
  const { playlist, page, slides } = useShownPlaylist(playlistId);
  const hasNext = page?.hasNext ?? false;
  const { shown, isCut } = useWholeList({ slides, hasNext, isHeld: true });
  const isLoading = useRef(false);

  function loadMore() {
    if (!hasNext || isLoading.current) return;
    isLoading.current = true;
    const settle = () => {
      isLoading.current = false;
    };
    const stretch = isCut
      ? { offset: 0, size: shown.length + CONTENT_PAGE_SIZE }
      : { offset: page?.offset ?? 0, size: CONTENT_PAGE_SIZE };
    dispatch({
      type: GET_PLAYLIST_CONTENT,
      key: `viewer-${playlistId}`,
      payload: { playlistId, frameId, ...stretch, resolve: settle, reject: settle },
    });
  }

  const restore = useEffectEvent(loadMore);
  useEffect(() => {
    if (isCut) restore();
  }, [isCut]);

  return { playlist, slides: shown, hasNext, loadMore };
}
