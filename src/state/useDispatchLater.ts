import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { selectUserProfileId } from './account/accountSelectors';
import type { RootState } from './rootState';

/** For an action that has to go out even after its screen has closed, but not after its user has signed out. */
export function useDispatchLater() {
  const store = useStore<RootState, Action>();
  return useCallback(
    (action: Action, delayMs: number) => {
      const user = selectUserProfileId(store.getState());
      return setTimeout(() => {
        if (selectUserProfileId(store.getState()) === user) store.dispatch(action);
      }, delayMs);
    },
    [store],
  );
}
