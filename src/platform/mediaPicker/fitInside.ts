import type { ExportOptions } from './types';

/** The longer side of the still picture that stands for a video. */
export const POSTER_SIZE = 480;

/** The size of a picture within the limits of an export; never larger than it is. */
export function fitInside(width: number, height: number, options: ExportOptions) {
  const { widthLimit, heightLimit, maxWidth = widthLimit, maxHeight = heightLimit } = options;
  const scale = Math.min(1, maxWidth / width, maxHeight / height, widthLimit / width, heightLimit / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale), isSmaller: scale < 1 };
}

/** The part of a video that is sent, in seconds; none when it goes whole. */
export function trimWindow(
  item: { duration?: number; startTime?: number; endTime?: number },
  maxLength: number,
) {
  const { duration = 0, startTime = 0, endTime = duration } = item;
  const end = Math.min(endTime, startTime + maxLength, duration);
  // Half a second is less than what cutting can lose.
  return startTime < 0.5 && duration - end < 0.5 ? undefined : { startTime, endTime: end };
}
