import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { selectUserToken } from '@/state/selectors';

/** Runs once the screen has closed, unless it closed because the user was signed out. */
export function useOnLeaving(task: () => unknown) {
  const { getState } = useStore<RootState>();
  const leave = useEffectEvent(() => {
    if (selectUserToken(getState())) task();
  });
  useEffect(() => () => leave(), []);
}
