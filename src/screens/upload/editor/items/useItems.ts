/*
 * Keeps track of which sticker or text is selected and turns touches into changes of the items in
 * the photo's edits. The items themselves live in the caller's state; only the index of the
 * selected one is held here, once as state for rendering and once as a ref for handlers that run
 * before the next render. A touch finds and selects an item and hands it to useHand, whose changes
 * come back through change; a tap afterwards opens the item or clears the selection.
 */
import { type Dispatch, type SetStateAction, useRef, useState } from 'react';
import type { Size } from '@/platform/photoEditing/types';
import { type Hand, useHand } from '../hands/useHand';
import { onPhoto, type PhotoEdits } from '../photoEdits';
import { type Item, isBlank, type Label, type Placed, type Point, type Sticker } from '../photoMarks';
import { findItem } from './findItem';

const middle: Point = { x: 0.5, y: 0.5 };

/** Where a new one can go, in fractions of what is in view. */
const textSpots = [0.5, 0.7, 0.85, 0.15, 0.3].map(y => ({ x: 0.5, y }));
const stickerSpots = [
  middle,
  { x: 0.25, y: 0.7 },
  { x: 0.75, y: 0.3 },
  { x: 0.25, y: 0.3 },
  { x: 0.75, y: 0.7 },
];

/** The first place on which nothing stands. */
function freeSpot(isSticker: boolean, { items, crop }: PhotoEdits): Point {
  // Taken means close on both axes: with a crop 0.5 wide, an item less than 0.05 away sideways
  // still blocks the spot if it is as near in height.
  const isTaken = (spot: Point) =>
    items.some(
      item =>
        !isBlank(item) &&
        Math.abs(item.at.x - spot.x) < 0.1 * crop.width &&
        Math.abs(item.at.y - spot.y) < 0.1 * crop.height,
    );
  const spots = (isSticker ? stickerSpots : textSpots).map(spot => onPhoto(crop, spot));
  return spots.find(spot => !isTaken(spot)) ?? onPhoto(crop, middle);
}

type New<T extends Placed> = Omit<T, 'at' | 'unit' | 'angle'>;

/** Sizes that an item can have. */
export const itemSizes = [3, 60] as const;

/** The stickers and texts on the photo, one of which can be selected. `photo` is its size as it is turned. */
export function useItems(
  edits: PhotoEdits,
  setEdits: Dispatch<SetStateAction<PhotoEdits>>,
  photo: Size,
  unit: number,
  onTap: (item: Item) => void,
) {
  const { items, crop } = edits;
  // -1 selects nothing, since items[-1] is undefined.
  const [index, setIndex] = useState(-1);
  /** A finger moves on before the next render. */
  const latest = useRef(index);
  const isMissed = useRef(false);
  const selected = items[index];

  function select(next: number) {
    latest.current = next;
    setIndex(next);
  }

  const change = (edit: (item: Item) => Partial<Label & Sticker>) =>
    setEdits(before => {
      // Without a selected item the same object goes back, so React sees no new state.
      if (!before.items[latest.current]) return before;
      const put = (item: Item, place: number) =>
        place === latest.current ? { ...item, ...edit(item) } : item;
      return { ...before, items: before.items.map(put) };
    });

  const { hold, ...hand } = useHand(crop, itemSizes, change);

  return {
    selected,
    select,
    change,
    add(item: New<Label> | New<Sticker>) {
      const at = freeSpot('sticker' in item, edits);
      setEdits(before => ({ ...before, items: [...before.items, { ...item, at, unit, angle: 0 }] }));
      // The new item goes to the end, so its index is the length before adding.
      select(items.length);
    },
    remove() {
      setEdits(before => ({ ...before, items: before.items.filter((_, place) => place !== index) }));
      select(-1);
    },
    hand: {
      ...hand,
      grip: () => hold(selected),
      touch(point) {
        const found = findItem(items, point, photo, unit);
        isMissed.current = found < 0;
        if (found >= 0) select(found);
        // Read through the ref, because selected still holds the item of the last render. After a
        // miss this is the item selected before, which stays selected until a tap.
        hold(items[latest.current]);
      },
      // Relies on touch having run first, which sets isMissed.
      tap() {
        const item = items[latest.current];
        if (isMissed.current) select(-1);
        else if (item) onTap(item);
      },
    } satisfies Hand,
  };
}

export type Items = ReturnType<typeof useItems>;
