import { getThumbnailAsync } from 'expo-video-thumbnails';
import type { TakeVideoStill } from './types';

export const takeVideoStill: TakeVideoStill = async (url, moment = 0) =>
  (await getThumbnailAsync(url, { time: moment * 1000 })).uri;
