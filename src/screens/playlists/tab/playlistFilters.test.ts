/*
 * Runs each kind of entry through both ways of sorting: the tags that accept it, of which there
 * may be several, and the single page it lands on.
 */
import { filterMethod, type PlaylistEntry, sortIntoPages } from './playlistFilters';

/**
 * Columns are the case name, the entry, its accepted tags in the key order of filterMethod, and
 * its page. A shared Google album matches 'dynamic' and 'shared' but lands on 'shared', which is
 * tried first.
 */
const entries: [string, PlaylistEntry | undefined, string[], string | undefined][] = [
  ['an album', { type: 'normal', sharing: null }, ['standard'], 'standard'],
  ['a shared album', { type: 'normal', sharing: { is_owner: true } }, ['shared'], 'shared'],
  ['an album in step with Google Photos', { type: 'google' }, ['standard', 'dynamic'], 'dynamic'],
  ['the same, shared', { type: 'google', sharing: {} }, ['dynamic', 'shared'], 'shared'],
  ["an event's album", { type: 'normal', eventHostId: 7 }, ['standard', 'event'], 'event'],
  ['the same, shared', { type: 'normal', eventHostId: 7, sharing: {} }, ['shared', 'event'], 'shared'],
  ['the favourites', { type: 'favourite' }, ['standard'], 'standard'],
  ['e-mailed photos', { type: 'email' }, ['standard'], 'standard'],
  ['an invitation', { memberId: 3 }, ['shared'], 'shared'],
  ['an album no longer shared', { type: 'unshared' }, ['shared'], 'shared'],
  ['an entry without a record', undefined, [], undefined],
];

test.each(entries)('%s', (_name, entry, tags, page) => {
  const taken = Object.entries(filterMethod).flatMap(([tag, takes]) => (takes(entry) ? tag : []));
  expect(taken).toEqual(tags);
  // The page of all keeps the id even without a record, so it is checked apart.
  const { all, ...pages } = sortIntoPages([1], () => entry);
  expect(all).toEqual([1]);
  expect(Object.entries(pages).flatMap(([tag, ids]) => (ids.length ? tag : []))).toEqual(page ? [page] : []);
});
