import type { Size } from './types';

/** Longest sides. A step or two alone would show its pixels; back and forth they melt into one another. */
const SIDES = [192, ...Array.from({ length: 8 }, () => [96, 64]).flat(), 128, 256, 512, 1024];

/**
 * Scaled to each of these in turn, with plain interpolation, a picture comes out blurred: on every platform alike,
 * and without the memory of a filter, whose blur Android limits to a few pixels.
 */
export const softSizes = ({ width, height }: Size): Size[] =>
  SIDES.map(side => {
    const scale = side / Math.max(width, height);
    return {
      width: Math.max(1, Math.round(width * scale)),
      height: Math.max(1, Math.round(height * scale)),
    };
  });
