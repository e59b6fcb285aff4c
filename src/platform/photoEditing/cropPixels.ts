import type { PhotoShape, Size } from './types';

export const turnedSize = ({ width, height }: Size, turns: number): Size =>
  turns % 2 === 0 ? { width, height } : { width: height, height: width };

/** The crop in whole pixels that lie within the turned picture, and the size of the file made of it. */
export function cropPixels(original: Size, { turns, crop }: PhotoShape, longestSide: number) {
  const full = turnedSize(original, turns);
  const width = Math.max(1, Math.round(crop.width * full.width));
  const height = Math.max(1, Math.round(crop.height * full.height));
  const originX = Math.min(Math.round(crop.x * full.width), full.width - width);
  const originY = Math.min(Math.round(crop.y * full.height), full.height - height);
  const scale = Math.min(1, longestSide / Math.max(width, height));
  const scaled = (side: number) => Math.max(1, Math.round(side * scale));
  return {
    full,
    area: { originX, originY, width, height },
    size: { width: scaled(width), height: scaled(height) },
  };
}
