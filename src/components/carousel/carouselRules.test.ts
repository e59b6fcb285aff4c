/*
 * Checks the carousel's three pure decisions: the page a drag ends on, the page a tap leads to and
 * the step a changed list asks for. Each is called with plain values from a table, so neither
 * gestures nor rendering take part.
 */
import { pageAfterDrag, pageAfterTap, stepForNewList } from './carouselRules';

// Half a page is 200 here, so -160 can turn only by speed, while -210 turns even at rest.
test.each([
  ['a slow short drag springs back', { translation: -160, velocity: -40 }, 1],
  ['a short flick to the left goes on', { translation: -80, velocity: -600 }, 2],
  ['a short flick to the right goes back', { translation: 80, velocity: 600 }, 0],
  ['a slow drag over half a page turns', { translation: -210, velocity: 0 }, 2],
  ['a far drag turns even when the finger turns round', { translation: 210, velocity: -300 }, 0],
  ['a flick to the right after a drag to the left stays', { translation: -80, velocity: 600 }, 1],
  ['the first page springs back', { page: 0, translation: 300, velocity: 900 }, 0],
  ['the last page springs back', { page: 2, translation: -300, velocity: -900 }, 2],
  // The finger took the row while it was still on its way.
  ['the row counts, not the finger', { offset: -250, translation: -60, velocity: 0 }, 2],
])('%s', (_, drag, page) => {
  const { translation } = drag;
  // The row is spread last, so it may replace the page and the offset; otherwise the offset equals
  // the translation.
  expect(pageAfterDrag({ page: 1, count: 3, width: 400, offset: translation, ...drag })).toBe(page);
});

// The right half starts at 200 itself, and both ends hold.
test.each([
  [199, 0, 0],
  [199, 2, 1],
  [200, 0, 1],
  [399, 2, 2],
])('a tap at %i on page %i shows page %i', (x, page, next) => {
  expect(pageAfterTap(x, 400, page, 3)).toBe(next);
});

const none = { type: 'none' };
const report = (page: number) => ({ type: 'report', page });
const follow = (page: number) => ({ type: 'follow', page });
const settle = (page: number, delay = 0) => ({ type: 'settle', page, delay });

// Each letter is one key. On page 0 a new first item is reported, not followed: 'abc' to 'xabc'
// leaves page 0 showing x.
test.each([
  ['the same list', 'abc', 'abc', 1, undefined, none],
  ['an item before the shown one', 'abc', 'xabc', 2, undefined, follow(3)],
  ['the shown item removed', 'abcd', 'abd', 2, undefined, settle(2)],
  ['the shown last item removed', 'abc', 'ab', 2, undefined, settle(1, 600)],
  ['an item before the first page', 'abc', 'xabc', 0, undefined, report(0)],
  ['the only item replaced', 'a', 'b', 0, undefined, report(0)],
  ['everything removed', 'abc', '', 2, undefined, follow(0)],
  ['still empty', '', '', 0, undefined, none],
  ['the wanted item is there', 'abcd', 'abcd', 0, 'd', follow(3)],
  ['the wanted item is not there yet', '', 'ab', 0, 'd', settle(0)],
  ['a first page beyond the end', 'ab', 'ab', 4, undefined, settle(1)],
])('list change: %s', (_, before, after, page, wanted, step) => {
  expect(stepForNewList([...before], [...after], page, wanted)).toEqual(step);
});
