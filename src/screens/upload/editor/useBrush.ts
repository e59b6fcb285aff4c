import { type Dispatch, type SetStateAction, useRef, useState } from 'react';
import type { PhotoEdits } from './photoEdits';
import type { Pen, Point } from './photoMarks';

/** A stroke with fewer points than this was meant to become something else when a second finger comes. */
const MEANT = 8;

/** Moves come faster than renders, so each builds on the latest edits. */
export function useBrush(edits: PhotoEdits, setEdits: Dispatch<SetStateAction<PhotoEdits>>, unit: number) {
  const [pen, setPen] = useState<Pen>({ ink: 'red', size: 2 });
  const stroke = useRef<{ before: PhotoEdits; points: number }>(undefined);
  return {
    pen,
    setPen,
    begin(point: Point) {
      stroke.current = { before: edits, points: 1 };
      setEdits(now => ({ ...now, strokes: [...now.strokes, { ...pen, unit, points: [point] }] }));
    },
    extend(point: Point) {
      if (!stroke.current) return;
      stroke.current.points += 1;
      setEdits(now => {
        const last = now.strokes.at(-1);
        if (!last) return now;
        return {
          ...now,
          strokes: [...now.strokes.slice(0, -1), { ...last, points: [...last.points, point] }],
        };
      });
    },
    /** Ends the stroke, and takes back one that has hardly begun. */
    interrupt() {
      const { before, points = 0 } = stroke.current ?? {};
      stroke.current = undefined;
      if (before && points < MEANT) setEdits(before);
    },
  };
}
