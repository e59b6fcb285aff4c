import { PLAYLIST_MAX_CONTENT } from '@/core/playlistConstants';
import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import { defaultPickerOptions } from '@/i18n/defaultPickerOptions';
import i18n from '@/i18n/i18n';
import { config } from '@/platform/appConfig';

function limitText(key: 'contents.videoSelectionLimit' | 'contents.imageSelectionLimit', count: number) {
  return i18n.t(key, { count });
}

function remainingText(remaining: number) {
  const key = remaining === 1 ? 'playlists.onlyOneRemainingAdded' : 'playlists.onlyXRemainingAdded';
  return i18n.t(key, { limit: PLAYLIST_MAX_CONTENT, remaining });
}

/** The picker with what is there already; `remaining` is the room in the playlist that the items are for. */
export function addMoreOptions(assets: PickedAsset[], remaining?: number): PickerOptions {
  const { defaultMaxImage, defaultMaxVideo } = config;
  const options = {
    ...defaultPickerOptions(),
    maximumImageCount: defaultMaxImage,
    maximumVideoCount: defaultMaxVideo,
    assets: assets.map(({ uri }) => uri),
  };
  if (remaining === undefined) return options;
  const images = Math.min(remaining, defaultMaxImage);
  const videos = Math.min(remaining, defaultMaxVideo);
  return {
    ...options,
    maxItems: remaining,
    maximumImageCount: images,
    maximumVideoCount: videos,
    imageSelectionLimit:
      remaining >= defaultMaxImage
        ? limitText('contents.imageSelectionLimit', images)
        : remainingText(images),
    videoSelectionLimit:
      remaining >= defaultMaxVideo
        ? limitText('contents.videoSelectionLimit', videos)
        : remainingText(videos),
  };
}
