import { useRef } from 'react';
import i18n from '@/i18n/i18n';
import { useToast } from '@/state/notifications/toastHooks';

const WINDOW = 3000;

/** Says that a field is full: at once, and once more after three seconds when it was asked for again meanwhile. */
export function useLengthToast(): () => void {
  const toast = useToast();
  const window = useRef({ isOpen: false, isWanted: false });
  return function showLengthToast() {
    const state = window.current;
    state.isWanted = state.isOpen;
    if (state.isOpen) return;
    toast.say(i18n.t('common.maxCharactersReached'));
    state.isOpen = true;
    // Not stopped when the field goes: the message it owes still comes.
    setTimeout(() => {
      state.isOpen = false;
      if (state.isWanted) showLengthToast();
    }, WINDOW);
  };
}
