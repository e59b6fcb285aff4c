import type { Reducer } from 'redux';
import { type Action, STATE_RESTORED } from '@/core/action';
import type { RootState } from '@/state/rootState';

type Slice = Record<string, unknown>;

const isThere = (value: unknown) => value !== undefined && value !== null;

/** The code reads into lists and records; any other field only has to be there. */
const fits = (saved: unknown, initial: unknown) =>
  !isThere(initial) || (isThere(saved) && (typeof initial !== 'object' || typeof saved === 'object'));

/**
 * What a damaged copy, or one of a newer version, lacks or holds in another form keeps its initial value: the first
 * screen would fail on it at every start.
 */
function mended(saved: unknown, initial: Slice): Slice | undefined {
  if (!isThere(saved) || typeof saved !== 'object' || Array.isArray(saved)) return undefined;
  const slice = saved as Slice;
  const unfit = Object.entries(initial).filter(([field, value]) => !fits(slice[field], value));
  return unfit.length > 0 ? { ...slice, ...Object.fromEntries(unfit) } : slice;
}

/**
 * Adds the return of the saved state to the root reducer. A stored slice replaces the present one whole, unless
 * its own reducer answered the restore.
 */
export const restorable =
  (reducer: Reducer<RootState, Action>): Reducer<RootState, Action> =>
  (state, action) => {
    const next = reducer(state, action);
    if (action.type !== STATE_RESTORED || !action.payload) return next;
    const saved = Object.entries(action.payload).flatMap(([name, stored]) => {
      const key = name as keyof RootState;
      const isOpen = key in next && next[key] === state?.[key];
      const slice = isOpen && mended(stored, next[key] as unknown as Slice);
      return slice ? [[key, slice]] : [];
    });
    return { ...next, ...Object.fromEntries(saved) };
  };
