import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { getPageSize } from '@/components/contentList/contentPaging';
import * as types from '@/core/actionTypes';
import { PROCESSING_COMPLETED } from '@/core/playlists/playlistConstants';
import { useLatest } from '@/kit/useLatest';
import type { RootState } from '@/state/rootState';
import { selectPlaylistTrackerId, selectPlaylistUploading } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

const INTERVAL = 3000;

interface ContentPolls {
  playlistId: number;
  /** Asked before each request: nothing may change under the user's finger. */
  mayPoll: () => boolean;
}

/** Brings in new items by itself while an upload to the playlist runs, and until the service has processed it. */
export function useContentPolls({ playlistId, mayPoll }: ContentPolls) {
  const dispatch = useAppDispatch();
  const isUploading = useSelector((state: RootState) => !!selectPlaylistUploading(state)[playlistId]);
  const shownTracker = useSelector((state: RootState) => selectPlaylistTrackerId(state)[playlistId]);
  // The state forgets the tracker when the upload ends, and that is when the processing begins.
  const tracker = useRef(shownTracker);
  const latestMayPoll = useLatest(mayPoll);
  useEffect(() => {
    if (shownTracker) tracker.current = shownTracker;
  });

  useEffect(() => {
    const readFirstPage = (joins: true | undefined) =>
      dispatch({
        type: types.GET_PLAYLIST_CONTENT,
        key: `PlaylistContentTracker-${playlistId}`,
        joins,
        payload: { playlistId, offset: 0, size: getPageSize() },
      });
    const checkProcessing = (trackerId: string) =>
      dispatch({
        type: types.CHECK_PLAYLIST_STATUS,
        joins: true,
        payload: {
          playlistId,
          trackerId,
          resolve({ status }) {
            const isOver = status === PROCESSING_COMPLETED;
            if (isOver) tracker.current = undefined;
            // No other follows the last reading, and one that is on its way may be older than the last photos.
            readFirstPage(isOver ? undefined : true);
          },
          reject: () => readFirstPage(true),
        },
      });
    const timer = setInterval(() => {
      if (!latestMayPoll.current()) return;
      if (isUploading) readFirstPage(true);
      else if (tracker.current) checkProcessing(tracker.current);
    }, INTERVAL);
    return () => clearInterval(timer);
  }, [dispatch, playlistId, isUploading]);
}
