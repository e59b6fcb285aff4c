/*
 * Connects the focus in the photo's edits with the panel, which chooses and resizes, and with the
 * hand, which moves, stretches and turns.
 */
import type { Dispatch, SetStateAction } from 'react';
import { type Hand, useHand } from '../hands/useHand';
import { onPhoto, type PhotoEdits } from '../photoEdits';
import type { Focus, Placed } from '../photoMarks';

export const focusSizes = [8, 60] as const;

export function useFocus(
  { focus, crop }: PhotoEdits,
  setEdits: Dispatch<SetStateAction<PhotoEdits>>,
  unit: number,
) {
  // Works on the latest edits and does nothing without a focus, so a stray gesture can't create
  // one.
  const change = (edit: (focus: Focus) => Partial<Placed>) =>
    setEdits(edits => ({ ...edits, focus: edits.focus && { ...edits.focus, ...edit(edits.focus) } }));
  const { hold, ...hand } = useHand(crop, focusSizes, change);
  return {
    choose(shape: Focus['shape'] | undefined) {
      // Starts in the middle of the visible crop; an existing focus keeps its place, size and
      // angle when the shape changes.
      const fresh = { at: onPhoto(crop, { x: 0.5, y: 0.5 }), size: 28, unit, angle: 0 };
      setEdits(edits => ({ ...edits, focus: shape && { ...(edits.focus ?? fresh), shape } }));
    },
    resize: (size: number) => change(() => ({ size })),
    hand: {
      ...hand,
      // The focus is taken wherever the finger lands, as there is just one.
      grip: () => hold(focus),
      touch: () => hold(focus),
      tap: at => change(() => ({ at })),
    } satisfies Hand,
  };
}

export type FocusTool = ReturnType<typeof useFocus>;
