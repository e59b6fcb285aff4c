import { getThumbnailAsync } from 'expo-video-thumbnails';
import type { TakeVideoStill } from './types';

export const takeVideoStill: TakeVideoStill = async address =>
  (await getThumbnailAsync(address, { time: 0 })).uri;
