import { getThumbnailAsync } from 'expo-video-thumbnails';
import { isIOS } from '../os';
import type { TakeVideoStill } from './types';

/** An iPhone finds no picture at the very start when the first one comes a moment later. In ms. */
const LATEST_START = 500;

export const takeVideoStill: TakeVideoStill = async (url, moment = 0) => {
  const stillAt = async (time: number) => (await getThumbnailAsync(url, { time })).uri;
  return stillAt(moment * 1000).catch(failure => {
    if (!isIOS || moment > 0) throw failure;
    return stillAt(LATEST_START);
  });
};
