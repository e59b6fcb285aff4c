import * as types from '@/core/actionTypes';
import { analytics } from '@/platform/analytics';
import { orientation } from '@/platform/orientation';
import { useDiscardQuestion } from '@/screens/upload/editor/useDiscardQuestion';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Asks before the picked items, and all that was done to them, are given up. */
export function useDiscardPicks(closePreview: () => void) {
  const dispatch = useAppDispatch();
  const ask = useDiscardQuestion();
  function discard(closeSheet: () => void) {
    orientation.lockPortrait();
    closeSheet();
    // The screen beneath stands upright; it is shown after the turn.
    setTimeout(() => {
      closePreview();
      dispatch({ type: types.CLEAR_SELECTED_ASSETS });
    });
  }
  return () => {
    analytics.logEvent('header_null_tapped');
    ask(discard);
  };
}
