/*
 * Binds confirmAndRun to the app's navigation, dispatch and store, so a component needs to supply
 * just the question.
 */
import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { useAppNavigation } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { type ConfirmedRequest, confirmAndRun } from './confirmAndRun';

/** Asks a question over the tab and, when it is confirmed, runs the request behind it. */
export function useConfirmedRequest() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState, Action>();
  return useMemo(() => {
    // Connection is a function, not a value: it is read from the store when the request is about
    // to run, not when the hook rendered.
    const surroundings = { navigation, dispatch, isConnected: () => selectIsConnected(getState()) };
    return (question: ConfirmedRequest) => confirmAndRun(question, surroundings);
  }, [navigation, dispatch, getState]);
}
