import { createCustomEqual, deepEqual } from 'fast-equals';
import { isSameFile } from '@/core/signedUrl';

// The same things are fetched again at every focus. What came back unchanged keeps its instance, down to single
// entries, so that nothing re-renders and nothing is saved again.

const isPersonsPicture = (field: unknown) => field === 'avatar' || field === 'avatarUrl';

/** A URL that was only signed anew is no change, but a person's new picture may take the URL of the old one. */
export const isSame = createCustomEqual({
  createInternalComparator: compare => (held, fetched, field, _same, _parent, _other, state) => {
    if (isPersonsPicture(field)) return deepEqual(held, fetched);
    return typeof held === 'string' && typeof fetched === 'string'
      ? isSameFile(held, fetched)
      : compare(held, fetched, state);
  },
});

export const keepUnchanged = <Value>(held: Value | undefined, fetched: Value): Value =>
  held !== undefined && isSame(held, fetched) ? held : fetched;

export function keepUnchangedList<Item>(
  held: Item[] = [],
  fetched: Item[],
  idOf: (item: Item) => unknown,
): Item[] {
  const known = new Map(held.map(item => [idOf(item), item]));
  const next = fetched.map(item => keepUnchanged(known.get(idOf(item)), item));
  const isSameList = next.length === held.length && next.every((item, index) => item === held[index]);
  return isSameList ? held : next;
}

export function keepUnchangedMap<Value>(
  held: Record<string, Value>,
  fetched: Record<string, Value>,
): Record<string, Value> {
  const entries = Object.entries(fetched).map(([id, value]) => [id, keepUnchanged(held[id], value)] as const);
  const isSameMap =
    entries.length === Object.keys(held).length && entries.every(([id, value]) => held[id] === value);
  return isSameMap ? held : Object.fromEntries(entries);
}

/** The held record itself when the change brings nothing new. */
export function withChange<State extends object>(state: State, change: Partial<State>): State {
  const isNew = Object.entries(change).some(([field, value]) => state[field as keyof State] !== value);
  return isNew ? { ...state, ...change } : state;
}
