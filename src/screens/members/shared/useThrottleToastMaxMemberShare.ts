import { useState } from 'react';
import { SHOW_TOAST } from '@/core/actionTypes';
import { leadingAndLast } from '@/core/leadingAndLast';
import i18n from '@/i18n/i18n';
import { useAppDispatch } from '@/state/hooks';

const PAUSE_MS = 5000;

/** Says that the most members allowed are there, however often it is asked. */
export function useThrottleToastMaxMemberShare() {
  const dispatch = useAppDispatch();
  const [toast] = useState(() =>
    leadingAndLast((limit: number) => {
      const text = i18n.t('playlists.reachedMaxMemberShare', { limit });
      dispatch({ type: SHOW_TOAST, payload: { text, textStyle: { backgroundColor: 'red' } } });
    }, PAUSE_MS),
  );
  return toast;
}
