import { drawScaled, toJpeg } from '../mediaPicker/drawPicture';
import { openVideo } from '../mediaPicker/openVideo';
import type { TakeVideoStill } from './types';

export const takeVideoStill: TakeVideoStill = async address => {
  const video = await openVideo(address);
  const still = await toJpeg(drawScaled(video, video.videoWidth, video.videoHeight), 0.85);
  // Lets go of the decoder, of which a browser has only a few.
  video.removeAttribute('src');
  video.load();
  return URL.createObjectURL(still);
};
