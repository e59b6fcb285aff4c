/*
 * Turns what the picker returned into assets that can be uploaded. Entries for removed or
 * unreadable files become notices, which the caller has to dispatch; videos get a trim window, so
 * a duration of 90 under a limit of 60 runs from 0 to 60; and the space check throws when the
 * files would not fit.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PickedAsset } from '@/core/records/assetRecords';
import i18n from '@/i18n/i18n';
import { isVideoType } from '@/platform/mediaPicker/selectionLimits';

/** An export writes every file once more, and the system needs room as well. */
const ROOM_FOR_EXPORT = 1.5;

const vanishedText = (count: number, hasOthers: boolean) =>
  hasOthers
    ? `${count} of your selected photo(s) no longer exists.`
    : 'All of your selected photo(s) no longer exists.';

/** Sets apart what is no asset, and says so. */
export function readPicks(picks: PickedAsset[]): { picked: PickedAsset[]; notices: Action[] } {
  const picked = picks.filter(({ removedItemCount, unreadableFile }) => !removedItemCount && !unreadableFile);
  const notices: Action[] = [];
  // Only the first entry with a count is read; counts are not added up.
  const vanished = picks.find(({ removedItemCount }) => removedItemCount)?.removedItemCount;
  if (vanished) {
    const text = vanishedText(vanished, picked.length > 0);
    notices.push({ type: types.SHOW_TOAST, payload: { text } });
  }
  const unreadable = picks.flatMap(({ unreadableFile }) => unreadableFile ?? []);
  if (unreadable.length > 0) {
    const text = i18n.t('common.formatNotSupported', { message: unreadable.join(', ') });
    notices.push({ type: types.SHOW_TOAST_ERROR, payload: { text } });
  }
  return { picked, notices };
}

/** Videos start with the longest window that the account allows. */
export const withTrimWindows = (picked: PickedAsset[], maxVideoLength: number): PickedAsset[] =>
  picked.map(asset =>
    isVideoType(asset.type)
      ? { ...asset, startTime: 0, endTime: Math.min(asset.duration ?? 0, maxVideoLength) }
      : { ...asset },
  );

export function requireSpace(picked: PickedAsset[], freeBytes: number) {
  // Sizes may come as text. A missing or unreadable one counts as 0, so it never blocks the job.
  const size = picked.reduce(
    (sum, { fileSize = 0 }) => sum + (Number.parseInt(String(fileSize), 10) || 0),
    0,
  );
  // Files of 100 bytes need 150 free; exactly 150 is enough.
  if (size * ROOM_FOR_EXPORT > freeBytes) throw new Error(i18n.t('common.notEnoughSpace'));
}
