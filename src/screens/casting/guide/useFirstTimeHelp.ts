import { useState } from 'react';
import { useSelector } from 'react-redux';
import { SET_MOBILE_ONBOARDING } from '@/core/actionTypes';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Help that shows until the user has acknowledged it once. It goes at once, however the service answers. */
export function useFirstTimeHelp(name: string, selectIsDone: (state: RootState) => boolean) {
  const dispatch = useAppDispatch();
  const isDone = useSelector(selectIsDone);
  const [isShown, setIsShown] = useState(!isDone);
  function acknowledge() {
    setIsShown(false);
    dispatch({ type: SET_MOBILE_ONBOARDING, payload: [{ name, value: true }] });
  }
  return { isShown, acknowledge };
}
