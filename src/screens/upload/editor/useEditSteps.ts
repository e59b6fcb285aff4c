import { type Dispatch, type SetStateAction, useCallback, useRef, useState } from 'react';
import { steadyNow } from '@/core/steadyNow';
import { type PhotoEdits, unedited } from './photoEdits';

/** A keyboard and a screen reader touch nothing. */
const PAUSE_MS = 1000;

/**
 * A stroke is a step of its own from its first point on, which may come before its touch is noticed, to its last, which
 * may come after a rest. Nothing is said of other changes.
 */
function isOfLastStroke({ strokes }: PhotoEdits, before: PhotoEdits) {
  if (strokes.length > before.strokes.length) return false;
  const start = strokes.at(-1)?.points[0];
  const goesOn = !!start && strokes !== before.strokes && start === before.strokes.at(-1)?.points[0];
  return goesOn || undefined;
}

/** The edits, and the way back through them: what changes without a pause or a new touch is one step. */
export function useEditSteps() {
  /** Counts what ends a step. */
  const breaks = useRef(0);
  const changedAt = useRef(0);
  const [steps, setSteps] = useState([{ edits: unedited, number: -1 }]);
  const { edits } = steps.at(-1) ?? { edits: unedited };

  const setEdits: Dispatch<SetStateAction<PhotoEdits>> = useCallback(change => {
    const now = steadyNow();
    if (now - changedAt.current > PAUSE_MS) breaks.current += 1;
    changedAt.current = now;
    const number = breaks.current;
    setSteps(before => {
      const last = before.at(-1);
      if (!last) return before;
      const next = typeof change === 'function' ? change(last.edits) : change;
      if (next === last.edits) return before;
      // Nothing is left to undo.
      if (next === before.at(-2)?.edits) return before.slice(0, -1);
      const isSameStep = isOfLastStroke(next, last.edits) ?? last.number === number;
      return [...(isSameStep ? before.slice(0, -1) : before), { edits: next, number }];
    });
  }, []);

  return {
    edits,
    setEdits,
    canUndo: steps.length > 1,
    undo: () => setSteps(before => (before.length > 1 ? before.slice(0, -1) : before)),
    /** Belongs on the view around everything that edits; it leaves the touch to others. */
    noticeTouch() {
      breaks.current += 1;
      return false;
    },
  };
}
