/*
 * Draws one moment of a video as a JPEG and returns an object URL, which keeps the picture in
 * memory until it is revoked.
 */
import { drawScaled, toJpeg } from '../mediaPicker/drawPicture';
import { openVideo, seek } from '../mediaPicker/openVideo';
import type { TakeVideoStill } from './types';

export const takeVideoStill: TakeVideoStill = async (url, moment = 0, height = Number.POSITIVE_INFINITY) => {
  const video = await openVideo(url);
  await seek(video, moment);
  // Shrinks but never enlarges: height 360 for a video 1080 high gives 1/3, the default gives 1.
  const scale = Math.min(1, height / video.videoHeight);
  const drawn = drawScaled(
    video,
    Math.round(video.videoWidth * scale),
    Math.round(video.videoHeight * scale),
  );
  const still = await toJpeg(drawn, 0.85);
  // Lets go of the decoder, of which a browser has only a few.
  video.removeAttribute('src');
  video.load();
  return URL.createObjectURL(still);
};
