import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { selectPlaylistUploading } from '@/state/selectors';

/** Processing takes a few seconds; what has not come by then may have been refused. */
const PATIENCE = 30_000;

/** How many photos are on their way into a playlist: being uploaded, or uploaded and not yet processed. */
export function useAwaitedCount(playlistId: number): number {
  const isUploading = useSelector((state: RootState) => !!selectPlaylistUploading(state)[playlistId]);
  const total = useSelector((state: RootState) => state.upload.totalItems);
  const { count = 0, playlistIds, at = 0 } = useSelector((state: RootState) => state.upload.handedOver) ?? {};
  const [lateSince, setLateSince] = useState(0);
  useEffect(() => {
    // The time is saved, and so is one of the system clock, which may have been set back since.
    const timer = setTimeout(() => setLateSince(at), Math.min(PATIENCE, at + PATIENCE - Date.now()));
    return () => clearTimeout(timer);
  }, [at]);
  if (isUploading) return total;
  return playlistIds?.some(id => Number(id) === playlistId) && lateSince !== at ? count : 0;
}
