import type { PickedAsset } from '@/core/records/assetRecords';
import { isTextKey, type TextKey, type TextOptions } from '@/i18n/i18n';
import type { GiftStepCount } from '@/state/selectors';

/** The sender is told the steps done, a contributor those that are left. */
export function stepsCounter(
  { count = 0, total = 2, isComplete }: Partial<GiftStepCount>,
  isSender: boolean,
): { tl: TextKey; tp: TextOptions } {
  const tp = { count: isSender ? count : total - count, total };
  if (isComplete) return { tl: 'gifting.allStepsCompleted', tp };
  return { tl: count > 0 ? 'gifting.stepsCompleted' : 'gifting.stepsToComplete', tp };
}

const suffix = (letter: string, count: number) => (count > 0 ? letter : '') + (count > 1 ? 's' : '');

/** What the content row says of the items picked last and of all the user's items in the gift. */
export function contentDescription(
  picked: readonly PickedAsset[],
  ownCount: number,
  isUploading: boolean,
): { descriptionTl: TextKey | undefined; descriptionTp: TextOptions } {
  const countOf = (kind: string) => picked.filter(({ type }) => type?.includes(kind)).length;
  const [photoCount, videoCount] = [countOf('image'), countOf('video')];
  const descriptionTp = { photoCount, videoCount, totalCount: ownCount };
  const kinds = suffix('p', photoCount) + suffix('v', videoCount);

  let key = 'gifting.thePhotosOrVideosThatAppear';
  if (isUploading) key = `gifting.contentItemBodyUploading.${kinds}`;
  else if (kinds) key = `gifting.contentItemBody.${kinds}`;
  else if (ownCount > 0) key = `gifting.contentItemBody.${ownCount === 1 ? 'one' : 'others'}`;
  // An upload that was started elsewhere has no text.
  return { descriptionTl: isTextKey(key) ? key : undefined, descriptionTp };
}
