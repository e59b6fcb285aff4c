import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { UPLOAD_STATUS_COMPLETED } from '@/core/records/uploadRecords';
import type { RootState } from '@/state/rootState';
import { selectPlaylistUploading } from '@/state/selectors';

/** Processing takes a few seconds; what has not come by then may have been refused. */
const PATIENCE = 30_000;

const selectStoredCount = ({ upload }: RootState) =>
  upload.items.filter(({ meta }) => meta?.status === UPLOAD_STATUS_COMPLETED).length;

/** How many photos are on their way into a playlist: being uploaded, or uploaded and not yet processed. */
export function useAwaitedCount(playlistId: number): number {
  const isUploading = useSelector((state: RootState) => !!selectPlaylistUploading(state)[playlistId]);
  const total = useSelector((state: RootState) => state.upload.totalItems);
  const storedCount = useSelector(selectStoredCount);
  const [processed, setProcessed] = useState(0);
  const stored = useRef(0);
  useEffect(() => {
    if (isUploading) stored.current = storedCount;
  }, [isUploading, storedCount]);
  useEffect(() => {
    if (isUploading) return undefined;
    setProcessed(stored.current);
    stored.current = 0;
    const timer = setTimeout(() => setProcessed(0), PATIENCE);
    return () => clearTimeout(timer);
  }, [isUploading]);
  return isUploading ? total : processed;
}
