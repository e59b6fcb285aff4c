import { useRef } from 'react';
import { SHOW_TOAST } from '@/core/actionTypes';
import i18n from '@/i18n/i18n';
import { useAppDispatch } from '@/state/useAppDispatch';

const WINDOW = 3000;

/** Says that a field is full: at once, and once more after three seconds when it was asked for again meanwhile. */
export function useLengthToast(): () => void {
  const dispatch = useAppDispatch();
  const window = useRef({ isOpen: false, isWanted: false });
  return function showLengthToast() {
    const state = window.current;
    state.isWanted = state.isOpen;
    if (state.isOpen) return;
    dispatch({ type: SHOW_TOAST, payload: { text: i18n.t('common.maxCharactersReached') } });
    state.isOpen = true;
    // Not stopped when the field goes: the message it owes still comes.
    setTimeout(() => {
      state.isOpen = false;
      if (state.isWanted) showLengthToast();
    }, WINDOW);
  };
}
