/*
 * Builds the request for the next stretch of a playlist and hands it to the general pager. The
 * page read so far says where to go on and whether more follows, and the pager's two callbacks are
 * called on success or failure. An answer that shows a grown playlist also causes its first items
 * to be read again.
 */
import { useCallback } from 'react';
import { type AskForPage, usePager } from '@/components/paging/usePager';
import * as types from '@/core/actionTypes';
import { readFirstItems } from '@/core/playlists/readFirstItems';
import type { PlaylistContentPage } from '@/core/records/playlistRecords';
import { useAppDispatch } from '@/state/useAppDispatch';

interface PlaylistPager {
  playlistId: number;
  /** Set when the playlist is read through a shared frame. */
  frameId?: number | undefined;
  page: PlaylistContentPage | undefined;
  size: number;
}

/** Reads a playlist on from where it was read to. */
export function usePlaylistPager({ playlistId, frameId, page = {}, size }: PlaylistPager) {
  const dispatch = useAppDispatch();
  // Without a page `hasNext` is false, so the pager is told that nothing follows.
  const { hasNext = false, offset = 0, pictureCount = 0 } = page;
  const ask = useCallback<AskForPage>(
    (arrived, failed) =>
      dispatch({
        type: types.GET_PLAYLIST_CONTENT,
        key: `getPlaylistContent-paginate-${playlistId}-${offset}`,
        joins: true,
        payload: {
          playlistId,
          ...(frameId !== undefined && { frameId }),
          offset,
          size,
          // `pictureCount` is the number known when the request was built. If that was 40 and the
          // answer says 42, the beginning is read again; a known number of 0 does not count as
          // growth.
          resolve({ playlist }) {
            arrived();
            // Something new stands before what was read.
            const hasGrown = pictureCount > 0 && (playlist.pictureCount ?? 0) > pictureCount;
            if (hasGrown) dispatch(readFirstItems(playlistId, frameId));
          },
          reject: failed,
        },
      }),
    [dispatch, playlistId, frameId, offset, size, pictureCount],
  );
  return usePager({ hasNext, ask });
}
