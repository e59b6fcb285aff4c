import { type Dispatch, type SetStateAction, useState } from 'react';
import type { PhotoEdits } from './photoEdits';
import type { Pen, Point } from './photoMarks';

/** Moves come faster than renders, so each builds on the latest edits. */
export function useBrush(setEdits: Dispatch<SetStateAction<PhotoEdits>>, unit: number) {
  const [pen, setPen] = useState<Pen>({ ink: 'red', size: 2 });
  return {
    pen,
    setPen,
    begin: (point: Point) =>
      setEdits(edits => ({ ...edits, strokes: [...edits.strokes, { ...pen, unit, points: [point] }] })),
    extend: (point: Point) =>
      setEdits(edits => {
        const last = edits.strokes.at(-1);
        if (!last) return edits;
        return {
          ...edits,
          strokes: [...edits.strokes.slice(0, -1), { ...last, points: [...last.points, point] }],
        };
      }),
  };
}
