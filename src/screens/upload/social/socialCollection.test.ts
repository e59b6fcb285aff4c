/*
 * The cap stops `allPhotos` at 1000 items but not at 999, while a category of 1000 goes on as long
 * as it has a token.
 */
import { hasMorePages } from './socialCollection';

test.each([
  ['allPhotos', 999, 'next', true],
  ['allPhotos', 1000, 'next', false],
  ['category', 1000, 'next', true],
  ['category', 50, '', false],
] as const)('%s with %i items and the token "%s" goes on: %s', (type, length, nextPageToken, goesOn) => {
  const mediaItems = Array.from({ length }, (_, index) => ({ id: String(index) }));
  expect(hasMorePages({ type, mediaItems, nextPageToken })).toBe(goesOn);
});
