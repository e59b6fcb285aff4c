import { useRef } from 'react';
import type { CropArea } from '@/platform/photoEditing/types';
import { clamp } from '../arithmetic';
import type { Placed, Point } from '../photoMarks';

/** What a hand on the photo does; points are fractions of the photo. */
export interface Hand {
  touch: (point: Point) => void;
  tap: (point: Point) => void;
  /** Takes what is selected, wherever the finger is. */
  grip: () => void;
  move: (by: Point) => void;
  stretch: (factor: number) => void;
  turn: (degrees: number) => void;
}

const UPRIGHT_WITHIN = 4;

function straightened(angle: number) {
  const nearest = Math.round(angle / 90) * 90;
  return Math.abs(angle - nearest) < UPRIGHT_WITHIN ? nearest : angle;
}

/** Moves, scales and turns one thing on the photo. Its middle stays in view, and it stops where it is straight. */
export function useHand(
  crop: CropArea,
  [smallest, largest]: readonly [smallest: number, largest: number],
  change: (edit: (placed: Placed) => Partial<Placed>) => void,
) {
  /** Where the fingers would have it, so that it stays under them when they come back. */
  const free = useRef<Pick<Placed, 'at' | 'angle'>>(undefined);
  return {
    hold(placed: Placed | undefined) {
      free.current = placed;
    },
    move(by: Point) {
      if (!free.current) return;
      const { x, y } = free.current.at;
      free.current = { ...free.current, at: { x: x + by.x, y: y + by.y } };
      const at = {
        x: clamp(x + by.x, crop.x, crop.x + crop.width),
        y: clamp(y + by.y, crop.y, crop.y + crop.height),
      };
      change(() => ({ at }));
    },
    stretch: (factor: number) => change(({ size }) => ({ size: clamp(size * factor, smallest, largest) })),
    turn(degrees: number) {
      if (!free.current) return;
      free.current = { ...free.current, angle: free.current.angle + degrees };
      const angle = straightened(free.current.angle);
      change(() => ({ angle }));
    },
  };
}
