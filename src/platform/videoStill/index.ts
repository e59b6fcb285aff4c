import { getThumbnailAsync } from 'expo-video-thumbnails';
import type { TakeVideoStill } from './types';

const A_MOMENT_MS = 500;

export const takeVideoStill: TakeVideoStill = async (url, moment = 0) => {
  const stillAt = (time: number) => getThumbnailAsync(url, { time });
  // An iPhone finds no picture at the very start of a video whose first one comes a moment later.
  const still = await stillAt(moment * 1000).catch(() => stillAt(moment * 1000 + A_MOMENT_MS));
  return still.uri;
};
