import { getThumbnailAsync } from 'expo-video-thumbnails';
import type { TakeVideoStill } from './types';

export const takeVideoStill: TakeVideoStill = async (address, moment = 0) =>
  (await getThumbnailAsync(address, { time: moment * 1000 })).uri;
