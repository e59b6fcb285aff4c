/*
 * Chooses the text key and the numbers for the content row. A picked batch decides the key if it
 * has photos or videos; otherwise the album's total does.
 */
import type { PickedAsset } from '@/core/records/assetRecords';
import type { TextKey } from '@/i18n/i18n';

/**
 * The index is the count, capped at 2: none, one, several.
 */
const photoSuffix = ['', 'p', 'ps'] as const;
const videoSuffix = ['', 'v', 'vs'] as const;

/** What the content row says about the last batch that was picked there and about the album as a whole. */
export function contentDescription(
  picked: readonly Pick<PickedAsset, 'type'>[],
  pictureCount: number,
  isUploading: boolean,
) {
  // A file without a type counts as neither photo nor video.
  const countOf = (kind: string) => picked.filter(({ type }) => type?.includes(kind)).length;
  const [photoCount, videoCount] = [countOf('image'), countOf('video')];
  // The album may not hold the whole batch yet: with 3 picked and 2 in the album the total is 3.
  const totalCount = Math.max(pictureCount, photoCount + videoCount);
  // Two photos and one video give "psv", three videos "vs". An empty batch gives "", which is
  // falsy and sends key to the totals, even during an upload.
  const batch =
    `${photoSuffix[Math.min(photoCount, 2)] ?? ''}${videoSuffix[Math.min(videoCount, 2)] ?? ''}` as const;

  function key(): TextKey {
    if (batch)
      return isUploading ? `events.contentItemBodyUploading.${batch}` : `events.contentItemBody.${batch}`;
    if (totalCount === 0) return 'events.thePhotosOrVideosThatAppear';
    return totalCount === 1 ? 'events.contentItemBody.one' : 'events.contentItemBody.others';
  }
  return { tl: key(), tp: { photoCount, videoCount, totalCount } };
}
