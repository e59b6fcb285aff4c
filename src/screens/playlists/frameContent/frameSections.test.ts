/*
 * Checks the arithmetic of batches and of the layout on plain data, without a store or a screen.
 * `playlist` makes an unread playlist and `holding` the fields of one that has been read in part
 * or whole. The cases join the two and compare the requests, heights or index that come out.
 */
import { type FramePlaylist, firstLacking, layOut, planBatch } from './frameSections';

/**
 * Round, so that heights can be worked out by head: 20 entries are 7 rows, hence 700.
 */
const CELL = 100;
const playlist = (playlistId: number, count: number, more?: Partial<FramePlaylist>): FramePlaylist => ({
  playlistId,
  count,
  page: undefined,
  headerHeight: 60,
  isHidden: false,
  reserved: undefined,
  isFresh: false,
  ...more,
});
/**
 * `offset` can differ from `held`, because the next request has to start at the page's own offset
 * and not at the number of slides.
 */
const holding = (held: number, hasNext = true, offset = held) => ({
  isFresh: true,
  reserved: held,
  page: {
    slides: Array.from({ length: held }, (_, index) => ({ uniqueHtmlId: `${index}:1` })),
    offset,
    hasNext,
  },
});

// In the first case playlist 1 costs 30 of the 50 entries, so playlist 2 gets 20 and playlist 3 is
// not asked for.
test.each<[string, FramePlaylist[], string[]]>([
  [
    'stops where the budget ends',
    [playlist(1, 30), playlist(2, 30), playlist(3, 100)],
    ['1: all', '2: 0+20'],
  ],
  ['pays nothing for an empty playlist', [playlist(1, 0), playlist(2, 200)], ['1: all', '2: 0+50']],
  [
    'finishes a playlist that was cut short',
    [playlist(1, 30, holding(20)), playlist(2, 90)],
    ['1: 20+10', '2: 0+40'],
  ],
  [
    'passes over what is collapsed or complete',
    [playlist(1, 200, { ...holding(50), isHidden: true }), playlist(2, 3, holding(3, false)), playlist(3, 5)],
    ['3: all'],
  ],
  [
    'fills emptied places one page at a time',
    [playlist(1, 400, { ...holding(48), reserved: 300 })],
    ['1: 48+50'],
  ],
  ['goes on where the service says', [playlist(1, 400, holding(48, true, 49))], ['1: 49+50']],
  ['reads a stale page anew', [playlist(1, 400, { ...holding(100), isFresh: false })], ['1: 0+50']],
])('a batch %s', (_, playlists, expected) => {
  const requests = planBatch(playlists).map(
    ({ playlistId, range }) => `${playlistId}: ${range ? `${range.offset}+${range.size}` : 'all'}`,
  );
  expect(requests).toEqual(expected);
});

test('placeholders, empty and collapsed playlists have their heights; unreached ones have none', () => {
  const sections = layOut(
    [
      playlist(1, 200, { reserved: 20, headerHeight: 80 }),
      playlist(2, 0, { reserved: 0 }),
      playlist(3, 9, { ...holding(9, false), isHidden: true }),
      playlist(4, 9),
    ],
    CELL,
  );
  expect(sections.map(({ top, height }) => [top, height])).toEqual([
    [0, 780],
    [780, 260],
    [1040, 60],
  ]);
});

test.each([
  [0, 800, undefined],
  [1200, 2000, 0],
  [1900, 2700, undefined],
  [3000, 3800, 2],
])('between %i and %i the list lacks playlist %s', (from, to, index) => {
  // The first section ends at 60 + 17 × 100 = 1760 but has full rows only to 1660; the second ends
  // at 3420. A view down to 3800 therefore lacks what follows both, index 2.
  const sections = layOut([playlist(1, 200, holding(50)), playlist(2, 48, holding(48, false))], CELL);
  expect(firstLacking(sections, from, to, CELL)).toBe(index);
});
