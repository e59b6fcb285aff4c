/*
 * Draws an outline around the selected item and a grip on its frame, both placed by the item's
 * spot on the screen; the hand from useItems goes on to the grip.
 */
import type { CropArea } from '@/platform/photoEditing/types';
import { DEGREES } from '../arithmetic';
import { Grip } from '../hands/Grip';
import { Outline } from '../hands/Outline';
import { spotOn } from '../spots';
import { itemSize } from './itemSize';
import type { Items } from './useItems';

interface ItemFrameProps {
  /** Where the whole photo lies on the screen. */
  photo: CropArea;
  items: Items;
}

const MARGIN = 4;

/** Around the selected sticker or text. */
export function ItemFrame({ photo, items: { selected, hand } }: ItemFrameProps) {
  if (!selected) return null;
  const spot = spotOn(photo, selected);
  const inSizes = itemSize(selected);
  const width = inSizes.width * spot.size + 2 * MARGIN;
  const height = inSizes.height * spot.size + 2 * MARGIN;
  // Half the diagonal, at the diagonal's own angle, reaches a corner of the frame, margin
  // included.
  return (
    <>
      <Outline spot={spot} size={{ width, height }} />
      <Grip
        middle={spot}
        distance={Math.hypot(width, height) / 2}
        degrees={spot.angle + Math.atan2(height, width) * DEGREES}
        hand={hand}
      />
    </>
  );
}
