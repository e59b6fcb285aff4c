import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';

export const isVideoType = (type?: string) => type?.startsWith('video') ?? false;

/**
 * Takes the picks that fit beside those chosen before, in their order, and collects the texts that say why
 * others were left out.
 */
export function applyLimits(picks: PickedAsset[], chosenBefore: PickedAsset[], options: PickerOptions) {
  const { maximumImageCount, maximumVideoCount, maxItems, multiple = true } = options;
  const videosBefore = chosenBefore.filter(({ type }) => isVideoType(type)).length;
  let images = chosenBefore.length - videosBefore;
  let videos = videosBefore;
  const notices = new Set<string>();
  const accepted = picks.filter(pick => {
    if (pick.unreadableFile) return true;
    if (chosenBefore.some(({ uri }) => uri === pick.uri)) return true;
    const isVideo = isVideoType(pick.type);
    const isFull =
      images + videos >= (multiple ? (maxItems ?? Number.POSITIVE_INFINITY) : 1) ||
      (isVideo
        ? videos >= (maximumVideoCount ?? Number.POSITIVE_INFINITY)
        : images >= (maximumImageCount ?? Number.POSITIVE_INFINITY));
    if (isFull) {
      const notice = isVideo ? options.videoSelectionLimit : options.imageSelectionLimit;
      if (notice) notices.add(notice);
      return false;
    }
    if (isVideo) videos += 1;
    else images += 1;
    return true;
  });
  return { accepted, notices: [...notices] };
}
