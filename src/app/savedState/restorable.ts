import type { Reducer } from 'redux';
import { type Action, STATE_RESTORED } from '@/core/action';
import type { RootState } from '@/state/rootState';

/**
 * Adds the return of the saved state to the root reducer. A stored slice replaces the present one whole, unless
 * its own reducer answered the restore.
 */
export const restorable =
  (reducer: Reducer<RootState, Action>): Reducer<RootState, Action> =>
  (state, action) => {
    const next = reducer(state, action);
    if (action.type !== STATE_RESTORED || !action.payload) return next;
    const saved = Object.entries(action.payload).filter(
      ([key, slice]) =>
        slice && key in next && next[key as keyof RootState] === state?.[key as keyof RootState],
    );
    return { ...next, ...Object.fromEntries(saved) };
  };
