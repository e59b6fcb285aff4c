/*
 * Checks drag orders with one letter for each slide, so that an order reads as a word. The order
 * dragged at the top serves several tests, which works because moving and merging return new
 * orders and leave the given one as it was.
 */
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { changedStretch, type DragOrder, moveItem, startOrder, takeInArrivals } from './dragOrder';

const slidesOf = (letters: string) => [...letters].map(uniqueHtmlId => ({ uniqueHtmlId }) as PlaylistSlide);
const lettersOf = (order: DragOrder | undefined) => order?.items.map(item => item.uniqueHtmlId).join('');

/**
 * Moving D from 3 to 1 gives ADBCEF, and moving B from 2 to 4 gives ADCEBF. The touched places
 * grow from 1–3 to 1–4.
 */
const dragged = moveItem(moveItem(startOrder(slidesOf('ABCDEF')), 3, 1), 2, 4);

test('two drags are sent as the one stretch that they have touched', () => {
  expect(lettersOf(dragged)).toBe('ADCEBF');
  expect(changedStretch(dragged)).toEqual({ items: ['D', 'C', 'E', 'B'], moveToIndex: 1 });
  expect(changedStretch(startOrder(slidesOf('AB')))).toBeUndefined();
  expect(moveItem(startOrder(slidesOf('AB')), 1, 1).hasChanged).toBe(false);
});

test.each([
  ['new uploads come first and shift the touched stretch', 'XYABCDEF', 'XYADCEBF', 3],
  ['a further page joins the end', 'ABCDEFGH', 'ADCEBFGH', 1],
])('%s', (_, arrived, expected, moveToIndex) => {
  const merged = takeInArrivals(dragged, slidesOf(arrived));
  expect(lettersOf(merged)).toBe(expected);
  expect(merged && changedStretch(merged)).toEqual({ items: ['D', 'C', 'E', 'B'], moveToIndex });
});

// The first lacks A, where the old list began; the second brings F as new although the order
// already holds it.
test.each(['XBCDEF', 'FABCDE'])('an order that "%s" does not fit into is refused', arrived => {
  expect(takeInArrivals(dragged, slidesOf(arrived))).toBeUndefined();
});
