import { type Dispatch, type SetStateAction, useCallback, useRef, useState } from 'react';
import { type PhotoEdits, unedited } from './photoEdits';

/** The edits, and the way back through them: what changes between one touch and the next is one step. */
export function useEditSteps() {
  const touches = useRef(0);
  const [steps, setSteps] = useState([{ edits: unedited, touch: -1 }]);
  const { edits } = steps.at(-1) ?? { edits: unedited };

  const setEdits: Dispatch<SetStateAction<PhotoEdits>> = useCallback(change => {
    const touch = touches.current;
    setSteps(before => {
      const last = before.at(-1);
      if (!last) return before;
      const next = typeof change === 'function' ? change(last.edits) : change;
      if (next === last.edits) return before;
      return [...(last.touch === touch ? before.slice(0, -1) : before), { edits: next, touch }];
    });
  }, []);

  return {
    edits,
    setEdits,
    canUndo: steps.length > 1,
    undo: () => setSteps(before => (before.length > 1 ? before.slice(0, -1) : before)),
    /** Belongs on the view around everything that edits; it leaves the touch to others. */
    noticeTouch() {
      touches.current += 1;
      return false;
    },
  };
}
