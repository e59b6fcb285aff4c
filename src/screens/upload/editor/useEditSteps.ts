import { type Dispatch, type SetStateAction, useCallback, useRef, useState } from 'react';
import { steadyNow } from '@/core/steadyNow';
import { type PhotoEdits, unedited } from './photoEdits';

/** A keyboard and a screen reader touch nothing. */
const PAUSE_MS = 1000;

/** A finger may rest on its stroke; what it adds then is no step of its own. */
function continuesStroke({ strokes }: PhotoEdits, before: PhotoEdits) {
  const start = strokes.at(-1)?.points[0];
  return !!start && strokes !== before.strokes && start === before.strokes.at(-1)?.points[0];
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
      // The first point of a stroke may come before its touch is noticed.
      const beginsStroke = next.strokes.length > last.edits.strokes.length;
      const isSameStep = !beginsStroke && (last.number === number || continuesStroke(next, last.edits));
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
