/*
 * Checks when a held URL may stand in for a freshly fetched one, and that a cache key loses its
 * signature. The helpers sign a picture in three ways: with an end in seconds, with a policy that
 * does not say its end, and with a start and a lifetime.
 */
import { isSameFile, pictureCacheKey } from './signedUrl';

const HOUR_S = 3600;
const now = Date.UTC(2024, 1, 29, 12) / 1000;
const signed = (hours: number, path = 'a.jpg') =>
  `https://p.test/${path}?w=9&Expires=${now + hours * HOUR_S}&Signature=s${hours}&Key-Pair-Id=k`;
const byPolicy = (hour: number) => `https://p.test/a.jpg?Policy=p${hour}&Signature=s${hour}&Key-Pair-Id=k`;
const amazon = (time: string) =>
  `https://p.test/a.jpg?X-Amz-Date=20240229T${time}Z&X-Amz-Expires=${6 * HOUR_S}&X-Amz-Signature=s${time}`;

// The URLs are built around `now`, so the clock has to stand still there, at noon UTC.
beforeEach(() => jest.useFakeTimers({ now: now * 1000 }));
afterEach(() => jest.useRealTimers());

// Half of the fetched URL's life is the limit: against 6 hours, 5 left are enough and 2 are not.
// The storage URL of 07:00 ends at 13:00, which leaves 1 hour.
test.each([
  ['signed anew', signed(5), signed(6), true],
  ['with too little life left', signed(2), signed(6), false],
  ['of another file', signed(6, 'b.jpg'), signed(6), false],
  ['signed by the storage', amazon('110000'), amazon('120000'), true],
  ['signed by the storage long ago', amazon('070000'), amazon('120000'), false],
  ['whose end cannot be read', byPolicy(5), byPolicy(6), false],
  [
    'in a list',
    JSON.stringify([{ url: signed(5) }, { url: signed(5) }]),
    JSON.stringify([{ url: signed(6) }, { url: signed(6) }]),
    true,
  ],
  ['beside another one in a list', JSON.stringify([signed(5), 1]), JSON.stringify([signed(6), 2]), false],
])('a URL %s', (_case, held, fetched, isSame) => {
  expect(isSameFile(held, fetched)).toBe(isSame);
});

test('a cached picture is found whatever its signature', () => {
  expect(pictureCacheKey(signed(1))).toBe('https://p.test/a.jpg?w=9');
  expect(pictureCacheKey(amazon('110000'))).toBe('https://p.test/a.jpg');
});
