import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { frontNavigation } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { type ConfirmedRequest, confirmAndRun } from './confirmAndRun';

/** Asks a question over the screen and, when it is confirmed, runs the request behind it. */
export function useConfirmedRequest() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState, Action>();
  return useMemo(() => {
    // Not the caller's own: a sheet that asks has closed by then.
    const surroundings = {
      navigation: frontNavigation,
      dispatch,
      isConnected: () => selectIsConnected(getState()),
    };
    return (question: ConfirmedRequest) => confirmAndRun(question, surroundings);
  }, [dispatch, getState]);
}
