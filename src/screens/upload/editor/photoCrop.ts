import type { CropArea } from '@/platform/photoEditing/types';
import { clamp } from './arithmetic';

export const wholePhoto: CropArea = { x: 0, y: 0, width: 1, height: 1 };

export type CropCorner = 'topLeft' | 'topRight' | 'bottomLeft' | 'bottomRight';

const SMALLEST = 0.1;

/** `shape` is width by height in fractions: the wanted ratio seen on a picture that may not be square. */
export function largestCrop(shape: number): CropArea {
  const width = Math.min(1, shape);
  const height = Math.min(1, 1 / shape);
  return { x: (1 - width) / 2, y: (1 - height) / 2, width, height };
}

export const moveCrop = (crop: CropArea, dx: number, dy: number): CropArea => ({
  ...crop,
  x: clamp(crop.x + dx, 0, 1 - crop.width),
  y: clamp(crop.y + dy, 0, 1 - crop.height),
});

/** The opposite corner stays where it is; with a shape, the height follows the width. */
export function dragCorner(
  crop: CropArea,
  corner: CropCorner,
  dx: number,
  dy: number,
  shape?: number,
): CropArea {
  const isLeft = corner.endsWith('Left');
  const isTop = corner.startsWith('top');
  const roomX = isLeft ? crop.x + crop.width : 1 - crop.x;
  const roomY = isTop ? crop.y + crop.height : 1 - crop.y;
  const wanted = crop.width + (isLeft ? -dx : dx);
  const width = clamp(wanted, SMALLEST, shape ? Math.min(roomX, roomY * shape) : roomX);
  const height = shape ? width / shape : clamp(crop.height + (isTop ? -dy : dy), SMALLEST, roomY);
  return {
    x: isLeft ? crop.x + crop.width - width : crop.x,
    y: isTop ? crop.y + crop.height - height : crop.y,
    width,
    height,
  };
}

/** The same part of the picture after a quarter turn clockwise. */
export const turnCrop = ({ x, y, width, height }: CropArea): CropArea => ({
  x: 1 - y - height,
  y: x,
  width: height,
  height: width,
});

export const mirrorCrop = (crop: CropArea): CropArea => ({ ...crop, x: 1 - crop.x - crop.width });
