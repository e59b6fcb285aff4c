import { secondsToTimeString, timeFormat } from '@/core/formatNumbers';
import type { PickedAsset } from '@/core/records/assetRecords';

/** Seconds of the chosen window; undefined while there is none. */
function windowLength({ startTime, endTime }: PickedAsset): number | undefined {
  return startTime === undefined || endTime === undefined ? undefined : Math.round(endTime - startTime);
}

const isOverLength = ({ duration = 0 }: PickedAsset, limit: number) => Math.trunc(duration) > limit;

/** The length that will be sent, and the whole one of a video that is too long. */
export function videoTitle(asset: PickedAsset, limit: number): string {
  const { duration } = asset;
  const shown =
    windowLength(asset) ?? (duration === undefined ? limit : Math.floor(Math.min(duration, limit)));
  const length = timeFormat(shown, false);
  return isOverLength(asset, limit) ? `${length} / ${secondsToTimeString(duration ?? 0)}` : length;
}
