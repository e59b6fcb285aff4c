/*
 * Checks that an exact number wins over one that contains it: '12' skips 312, while '5:1' is found
 * by containment.
 */
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { findNamedItem } from './useFirstContent';

test('a photo is found by its own number, not by one that contains it', () => {
  const slides = [312, 12, 5].map(id => ({ uniqueHtmlId: `${id}:1` }) as PlaylistSlide);
  expect(findNamedItem(slides, '12')).toBe(1);
  expect(findNamedItem(slides, '5:1')).toBe(2);
  expect(findNamedItem(slides, '7')).toBe(-1);
});
