/*
 * Caps both picker counts at the room that is left and chooses the limit message that fits each of
 * them.
 */
import { PLAYLIST_MAX_CONTENT } from '@/core/playlists/playlistConstants';
import type { PickerOptions } from '@/core/records/assetRecords';
import i18n from '@/i18n/i18n';
import { config } from '@/platform/appConfig';

/** How many items may be picked for a playlist that can take `remaining` more, and what the picker says there. */
export function pickerLimits(remaining: number): PickerOptions {
  // If the configured maximum were 30, `remaining` 12 would give a limit of 12 and the almost-full
  // text, and `remaining` 30 a limit of 30 and the usual text.
  const maximumImageCount = Math.min(config.defaultMaxImage, remaining);
  const maximumVideoCount = Math.min(config.defaultMaxVideo, remaining);
  // Called only where `remaining` is below the maximum, so `count` equals `remaining` here.
  const almostFull = (count: number) =>
    i18n.t(remaining === 1 ? 'playlists.onlyOneRemainingAdded' : 'playlists.onlyXRemainingAdded', {
      limit: PLAYLIST_MAX_CONTENT,
      remaining: count,
    });
  return {
    maximumImageCount,
    maximumVideoCount,
    imageSelectionLimit:
      remaining < config.defaultMaxImage
        ? almostFull(maximumImageCount)
        : i18n.t('contents.imageSelectionLimit', { count: maximumImageCount }),
    videoSelectionLimit:
      remaining < config.defaultMaxVideo
        ? almostFull(maximumVideoCount)
        : i18n.t('contents.videoSelectionLimit', { count: maximumVideoCount }),
  };
}
