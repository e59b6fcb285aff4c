/*
 * Runs swipes over a row of twelve slides and reads back which items are chosen or excepted. The
 * slides carry their index as id, so the expected lists can be read as cell numbers.
 */
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { selectedCount } from './selectedCount';
import { SwipeSelection } from './swipeSelection';

const slides = Array.from(
  { length: 12 },
  (_, index) => ({ uniqueHtmlId: String(index), username: index < 6 ? 'ann' : 'ben' }) as PlaylistSlide,
);
const chosen = ({ selection }: SwipeSelection) => Object.keys(selection.selectedContents).map(Number);
const exceptions = ({ selection }: SwipeSelection) => Object.keys(selection.unselectedContents).map(Number);

/**
 * `begin` already handles the first cell, so a swipe without a way touches just that one.
 */
function swipe(swipes: SwipeSelection, start: number, ...way: number[]) {
  swipes.begin(start, slides);
  for (const index of way) swipes.move(index, slides);
  swipes.end();
}

// Each move starts again from what was chosen before the swipe. Going from 4 to 8 therefore drops
// 4 and gives 5 to 8.
test('a swipe that selects is taken back cell by cell, on either side of its first cell', () => {
  const swipes = new SwipeSelection(() => true);
  swipes.begin(5, slides);
  const states = [5, 6, 7, 6, 5, 4, 8].map(index => {
    swipes.move(index, slides);
    return chosen(swipes);
  });
  expect(states).toEqual([[5], [5, 6], [5, 6, 7], [5, 6], [5], [4, 5], [5, 6, 7, 8]]);
});

test('what was selected before stays selected when a finger comes and goes', () => {
  const swipes = new SwipeSelection(() => true);
  swipe(swipes, 7);
  swipe(swipes, 5, 8, 5);
  expect(chosen(swipes)).toEqual([5, 7]);
});

// The first swipe selects 2 to 6. The second begins on a selected cell and removes 3, 4 and 5;
// returning to 3 does not bring 4 and 5 back.
test('a swipe from a selected cell unselects what it passes, also on the way back', () => {
  const swipes = new SwipeSelection(() => true);
  swipe(swipes, 2, 6);
  swipe(swipes, 3, 5, 3);
  expect(chosen(swipes)).toEqual([2, 6]);
});

test('under "select all" swipes collect the exceptions', () => {
  const swipes = new SwipeSelection(() => true);
  swipes.setAll(true);
  swipe(swipes, 1, 2);
  expect(exceptions(swipes)).toEqual([1, 2]);
  expect(selectedCount(swipes.selection, 120)).toBe(118);
});

// The swipe may begin on a cell of somebody else: 4 and 5 are passed over, and 6 to 8 are taken.
test('a guest selects only what is the guest’s own', () => {
  const swipes = new SwipeSelection(({ username }) => username === 'ben');
  swipe(swipes, 4, 8);
  expect(chosen(swipes)).toEqual([6, 7, 8]);
});
