import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { CHECK_PLAYLIST_STATUS, GET_PLAYLISTS } from '@/core/actionTypes';
import { PROCESSING_COMPLETED } from '@/core/playlists/playlistConstants';
import { steadyNow } from '@/core/steadyNow';
import { useAppDispatch } from '@/state/hooks';
import { selectPlaylistTrackerId, selectPlaylistUploading } from '@/state/selectors';

const INTERVAL_MS = 3000;
/** A question whose response got lost must not stop the others. */
const PATIENCE_MS = 30_000;

/**
 * Asks what becomes of uploaded photos, one album after the other: the service is asked one such question at a
 * time, and a second one would take the place of the first.
 */
export function useProcessingPolls() {
  const dispatch = useAppDispatch();
  const trackers = useSelector(selectPlaylistTrackerId);
  const uploading = useSelector(selectPlaylistUploading);
  const waiting = Object.entries(trackers).filter(([id]) => !uploading[Number(id)]);
  const latest = useRef(waiting);
  useEffect(() => {
    latest.current = waiting;
  });
  const isWaiting = waiting.length > 0;
  useEffect(() => {
    if (!isWaiting) return;
    let turn = 0;
    let askedAt = 0;
    const timer = setInterval(() => {
      if (steadyNow() - askedAt < PATIENCE_MS) return;
      const next = latest.current[turn++ % latest.current.length];
      if (!next) return;
      const [id, trackerId] = next;
      const playlistId = Number(id);
      askedAt = steadyNow();
      dispatch({
        type: CHECK_PLAYLIST_STATUS,
        payload: {
          playlistId,
          trackerId,
          resolve({ status }) {
            askedAt = 0;
            if (status !== PROCESSING_COMPLETED) return;
            dispatch({ type: GET_PLAYLISTS, key: `PlaylistTracker-${playlistId}` });
          },
          reject() {
            askedAt = 0;
          },
        },
      });
    }, INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isWaiting, dispatch]);
}
