/*
 * Plays album pages through the playlists reducer, and checks the paging arithmetic and the lookup
 * of a named photo. `answer` acts as the service for an album kept in the test, `receive` stores
 * its pages in the state, and `next` derives the following request from what that state holds. The
 * order of the calls matters, because the album changes between a request and its arrival.
 */
import { getPageSize, nextPage } from '@/components/contentList/contentPaging';
import * as types from '@/core/actionTypes';
import type { PlaylistContentPage, PlaylistSlide } from '@/core/records/playlistRecords';
import { initialState, playlists } from '@/state/playlists/playlistsSlice';
import { findNamedItem } from './useFirstContent';

const playlistId = 7;
const slidesOf = (ids: number[]) => ids.map(id => ({ uniqueHtmlId: `${id}:1` }) as PlaylistSlide);
const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);

interface Request {
  offset: number;
  size: number;
}

/**
 * Clips the page at the end of the album and answers with that end as the offset of the next one.
 * For 200 photos, a request for 48 from 192 gives eight slides, offset 200 and no further page.
 */
function answer(album: number[], { offset, size }: Request): PlaylistContentPage {
  const end = Math.min(offset + size, album.length);
  return {
    slides: slidesOf(album.slice(offset, end)),
    offset: end,
    hasNext: end < album.length,
    pictureCount: album.length,
  };
}

test('an album is read to its end without holes, also when it changes while a page is on its way', () => {
  let album = numbers(200);
  let state = initialState;
  const held = () => state.playlistContent[playlistId] ?? {};
  // The default page is cut when `receive` is called, from the album as it is then. A page cut
  // earlier has to be passed in.
  const receive = (request: Request, page = answer(album, request)) => {
    const payload = { playlistId, playlist: page, startOffset: request.offset, endOffset: page.offset };
    state = playlists(state, { type: types.GET_PLAYLIST_CONTENT_SUCCESS, payload });
  };
  const next = () => nextPage(held().offset ?? 0, held().slides?.length ?? 0);

  receive({ offset: 0, size: getPageSize() });
  receive(next());
  const late = next();
  const latePage = answer(album, late);
  album = [900, ...album];
  receive({ offset: 0, size: getPageSize() });
  receive(late, latePage);
  // The bound of ten pages makes a list that never completes fail at the comparison instead of
  // running forever.
  for (let pages = 0; held().hasNext && pages < 10; pages++) receive(next());

  expect(held().slides).toEqual(slidesOf(album));
});

// After 50 items only 46 are asked for, which ends the page at 96, twice 48. When the offset says
// 96 but only 48 items are held, reading starts at 0 with 48 + 48.
test('a list that does not hold what its place says is read anew, one page longer', () => {
  expect(nextPage(48, 48)).toEqual({ offset: 48, size: 48 });
  expect(nextPage(50, 50)).toEqual({ offset: 50, size: 46 });
  expect(nextPage(960, 960)).toEqual({ offset: 960, size: 48 });
  expect(nextPage(96, 48)).toEqual({ offset: 0, size: 96 });
});

test('a photo is found by its own number, not by one that contains it', () => {
  const slides = slidesOf([312, 12, 5]);
  expect(findNamedItem(slides, '12')).toBe(1);
  expect(findNamedItem(slides, '5:1')).toBe(2);
  expect(findNamedItem(slides, '7')).toBe(-1);
});
