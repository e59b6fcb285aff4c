import { useCallback } from 'react';
import type { Action } from '@/core/action';
import { useAppDispatch } from './useAppDispatch';
import { useRunLater } from './useRunLater';

/** For an action that has to go out even after its screen has closed, but not after its user has signed out. */
export function useDispatchLater() {
  const dispatch = useAppDispatch();
  const runLater = useRunLater();
  return useCallback(
    (action: Action, delayMs: number) => runLater(() => dispatch(action), delayMs),
    [dispatch, runLater],
  );
}
