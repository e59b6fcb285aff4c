import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { CHECK_PLAYLIST_STATUS, GET_PLAYLISTS } from '@/core/actionTypes';
import { PROCESSING_COMPLETED } from '@/core/playlists/playlistConstants';
import { useLatest } from '@/kit/useLatest';
import { useAppDispatch } from '@/state/hooks';
import { selectPlaylistTrackerId, selectPlaylistUploading } from '@/state/selectors';

const INTERVAL_MS = 3000;

/** Asks what becomes of uploaded photos, one album after the other and one question at a time. */
export function useProcessingPolls() {
  const dispatch = useAppDispatch();
  const trackers = useSelector(selectPlaylistTrackerId);
  const uploading = useSelector(selectPlaylistUploading);
  const waiting = Object.entries(trackers).filter(([id]) => !uploading[Number(id)]);
  const latest = useLatest(waiting);
  const isWaiting = waiting.length > 0;
  useEffect(() => {
    if (!isWaiting) return;
    let turn = 0;
    let isAsking = false;
    const timer = setInterval(() => {
      if (isAsking) return;
      const next = latest.current[turn++ % latest.current.length];
      if (!next) return;
      const [id, trackerId] = next;
      const playlistId = Number(id);
      isAsking = true;
      dispatch({
        type: CHECK_PLAYLIST_STATUS,
        joins: true,
        payload: {
          playlistId,
          trackerId,
          resolve({ status }) {
            isAsking = false;
            if (status !== PROCESSING_COMPLETED) return;
            dispatch({ type: GET_PLAYLISTS, key: `PlaylistTracker-${playlistId}` });
          },
          reject() {
            isAsking = false;
          },
        },
      });
    }, INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isWaiting, dispatch]);
}
