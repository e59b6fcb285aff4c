import type { Size } from '@/platform/photoEditing/types';
import { DEGREES } from '../arithmetic';
import { type Item, isBlank, type Point } from '../photoMarks';
import { itemSize } from './itemSize';

/** What a fingertip covers beyond the item, as a fraction of the shorter side in view. */
const REACH = 0.05;

/** The uppermost item at a point of the photo, which has this size; -1 where there is none. */
export function findItem(items: Item[], point: Point, photo: Size, unit: number): number {
  const shorter = Math.min(photo.width, photo.height);
  return items.findLastIndex(item => {
    const dx = ((point.x - item.at.x) * photo.width) / shorter;
    const dy = ((point.y - item.at.y) * photo.height) / shorter;
    const angle = item.angle / DEGREES;
    const { width, height } = itemSize(item);
    const half = (item.size * item.unit) / 200;
    return (
      !isBlank(item) &&
      Math.abs(dx * Math.cos(angle) + dy * Math.sin(angle)) < width * half + REACH * unit &&
      Math.abs(dy * Math.cos(angle) - dx * Math.sin(angle)) < height * half + REACH * unit
    );
  });
}
