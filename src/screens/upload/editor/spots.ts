import type { CropArea, Size } from '@/platform/photoEditing/types';
import type { Placed, Point } from './photoMarks';

/** Where the whole photo lies when a drawing of this size shows a part of it, in points of the drawing. */
export function wholePhotoOn(size: Size, part: CropArea): CropArea {
  const width = size.width / part.width;
  const height = size.height / part.height;
  return { x: -part.x * width, y: -part.y * height, width, height };
}

export const pointOn = (photo: CropArea, { x, y }: Point): Point => ({
  x: photo.x + x * photo.width,
  y: photo.y + y * photo.height,
});

export const lengthOn = ({ width, height }: CropArea, { size, unit }: { size: number; unit: number }) =>
  (size / 100) * unit * Math.min(width, height);

/** In points of a drawing. */
export interface Spot extends Point {
  size: number;
  /** Degrees clockwise. */
  angle: number;
}

export const spotOn = (photo: CropArea, placed: Placed): Spot => ({
  ...pointOn(photo, placed.at),
  size: lengthOn(photo, placed),
  angle: placed.angle,
});
