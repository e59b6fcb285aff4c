/*
 * Checks eviction by latest write, and the clearing of a map through the module-wide function.
 */
import { forgetRecent, RecentMap } from './recentMap';

test('the entries that were written last stay until the sign-out', () => {
  const map = new RecentMap<string, number>(2);
  // Writing 'a' again moves it behind 'b', so 'c' pushes out 'b'.
  map.set('a', 1).set('b', 2).set('a', 3).set('c', 4);
  expect([...map]).toEqual([
    ['a', 3],
    ['c', 4],
  ]);
  forgetRecent();
  expect(map.size).toBe(0);
});
