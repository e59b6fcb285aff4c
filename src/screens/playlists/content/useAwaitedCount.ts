import { useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { UPLOAD_STATUS_COMPLETED } from '@/core/records/uploadRecords';
import type { RootState } from '@/state/rootState';
import { selectPlaylistUploading } from '@/state/selectors';

/** Processing takes a few seconds; what has not come by then may have been refused. */
const PATIENCE = 30_000;

const storedCount = ({ upload }: RootState) =>
  upload.items.filter(({ meta }) => meta?.status === UPLOAD_STATUS_COMPLETED).length;

/** How many photos are on their way into a playlist: being uploaded, or uploaded and not yet processed. */
export function useAwaitedCount(playlistId: number): number {
  const { getState, subscribe } = useStore<RootState>();
  const isUploading = useSelector((state: RootState) => !!selectPlaylistUploading(state)[playlistId]);
  const total = useSelector((state: RootState) => state.upload.totalItems);
  const [processed, setProcessed] = useState(0);
  const stored = useRef(0);
  // The last file and the end of the upload come so close together that no drawing lies between them.
  useEffect(
    () =>
      subscribe(() => {
        const state = getState();
        if (selectPlaylistUploading(state)[playlistId]) stored.current = storedCount(state);
      }),
    [getState, subscribe, playlistId],
  );
  useEffect(() => {
    if (isUploading) return undefined;
    setProcessed(stored.current);
    stored.current = 0;
    const timer = setTimeout(() => setProcessed(0), PATIENCE);
    return () => clearTimeout(timer);
  }, [isUploading]);
  return isUploading ? total : processed;
}
