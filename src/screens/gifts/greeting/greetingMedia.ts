import type { Greeting } from '@/core/records/giftRecords';
import type { UploadItem } from '@/core/records/uploadRecords';
import type { GreetingDraft } from '@/navigation/params/giftsRouteParams';

export interface GreetingMedia {
  /** The photo, or the still of the video. */
  uri: string;
  isVideo: boolean;
}

export const isPickedVideo = ({ mime }: UploadItem) => !!mime?.startsWith('video');

export const storedMedia = ({ image, isVideo }: Greeting): GreetingMedia | undefined =>
  image ? { uri: image, isVideo: !!isVideo } : undefined;

/** The picked item, else the stored one unless it was removed. */
export function draftMedia(
  { assets: [picked], removeImage }: Pick<GreetingDraft, 'assets' | 'removeImage'>,
  stored: Greeting,
): GreetingMedia | undefined {
  if (!picked) return removeImage ? undefined : storedMedia(stored);
  const isVideo = isPickedVideo(picked);
  return { uri: (isVideo && picked.thumbnail) || picked.fullFilePath, isVideo };
}
