import type { Reducer } from 'redux';
import { type Action, ENTRIES_RESTORED, type RestoredEntries, STATE_RESTORED } from '@/core/action';
import type { RootState } from '@/state/rootState';

/** Adds stored entries to the maps of the state; what is there already is newer and stays. */
export function withEntries<State extends Partial<RootState>>(
  state: State,
  restored: RestoredEntries,
): State {
  const slices = state as unknown as Record<string, Record<string, object>>;
  const filled = Object.entries(restored).map(([name, fields]) => {
    const maps = Object.entries(fields).map(([field, entries]) => [
      field,
      { ...entries, ...slices[name]?.[field] },
    ]);
    return [name, { ...slices[name], ...Object.fromEntries(maps) }];
  });
  return { ...state, ...Object.fromEntries(filled) };
}

/**
 * Adds the return of the saved state to the root reducer. A stored slice replaces the present one whole, unless
 * its own reducer answered the restore.
 */
export const restorable =
  (reducer: Reducer<RootState, Action>): Reducer<RootState, Action> =>
  (state, action) => {
    const next = reducer(state, action);
    if (action.type === ENTRIES_RESTORED) return withEntries(next, action.payload);
    if (action.type !== STATE_RESTORED || !action.payload) return next;
    const saved = Object.entries(action.payload).filter(
      ([key, slice]) =>
        slice && key in next && next[key as keyof RootState] === state?.[key as keyof RootState],
    );
    return { ...next, ...Object.fromEntries(saved) };
  };
