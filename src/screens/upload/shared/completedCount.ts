import { UPLOAD_STATUS_COMPLETED } from '@/core/records/uploadRecords';
import { isIOS } from '@/platform/os';
import type { UploadState } from '@/state/upload/uploadSlice';

/** An iPhone counts the files that are done, an Android phone the one that is under way as well. */
export function completedCount({ items, meta }: UploadState, total: number): number {
  const done = items.filter(item => item.meta?.status === UPLOAD_STATUS_COMPLETED).length;
  return Math.min(total, isIOS ? done : Math.trunc(meta.elapsed ?? 0) + 1);
}
