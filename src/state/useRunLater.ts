import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { selectUserProfileId } from './account/accountSelectors';
import type { RootState } from './rootState';

/** For what has to happen even after its screen has closed, but not after its user has signed out. */
export function useRunLater() {
  const store = useStore<RootState>();
  return useCallback(
    (task: () => void, delayMs: number) => {
      const user = selectUserProfileId(store.getState());
      return setTimeout(() => {
        if (selectUserProfileId(store.getState()) === user) task();
      }, delayMs);
    },
    [store],
  );
}
