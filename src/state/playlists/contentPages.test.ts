/*
 * Plays an album at a service against the playlists reducer and checks what the reading phone then
 * holds. `open` keeps the album, the reducer's state, a request counter and the lifetime of URLs
 * in one closure; `respond` cuts a page from the album as it is at that moment, and `receive` puts
 * a page through the reducer. The tests change the album, with or without telling the phone, read
 * on, and compare the held ids with the album.
 */
import * as types from '@/core/actionTypes';
import type { PlaylistContentPage, PlaylistSlide } from '@/core/records/playlistRecords';
import { initialState, playlists } from './playlistsSlice';

const SIZE = 48;
const playlistId = 7;
const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);
const signedFor = (hours: number) => `https://p.test/a.jpg?expires=${Date.now() / 1000 + hours * 3600}`;

/** An album at the service and a phone that reads it. */
function open(count: number) {
  // At the start each id equals its position, so a hole or a repeated photo shows directly in the
  // ids.
  let album = numbers(count);
  let state = initialState;
  let requests = 0;
  let hours = 6;
  const held = () => state.playlistContent[playlistId] ?? {};

  function respond(offset: number): PlaylistContentPage {
    const end = Math.min(offset + SIZE, album.length);
    const thumbnailUrl = signedFor(hours);
    const slides = album
      .slice(offset, end)
      .map((id): PlaylistSlide => ({ uniqueHtmlId: `${id}`, thumbnailUrl }));
    // The offset handed back is where the next page starts: 48 after the first page of a longer
    // album, and the album's length at its end.
    return { slides, offset: end, hasNext: end < album.length, pictureCount: album.length };
  }
  function receive(startOffset: number, playlist = respond(startOffset), isNews = false) {
    requests += 1;
    const payload = { playlistId, playlist, startOffset, isNews };
    state = playlists(state, { type: types.GET_PLAYLIST_CONTENT_SUCCESS, payload });
  }
  const phone = {
    held,
    ids: () => (held().slides ?? []).map(({ uniqueHtmlId }) => Number(uniqueHtmlId)),
    album: () => album,
    receive,
    respond,
    // Passing undefined lets the default apply, so the news carries the first page as the album
    // stands now.
    hearNews: () => receive(0, undefined, true),
    goOn: () => receive(held().offset ?? 0),
    readToEnd() {
      // The cap of 100 pages ends the loop even when `hasNext` never turns false.
      for (let pages = 0; held().hasNext && pages < 100; pages += 1) phone.goOn();
    },
    change(next: (ids: number[]) => number[]) {
      album = next(album);
    },
    remove(ids: number[]) {
      // The album shrinks before the reducer hears of it, so that pages read later already lack
      // these photos.
      phone.change(all => all.filter(id => !ids.includes(id)));
      const payload = { playlistId, itemIds: ids.map(String) };
      state = playlists(state, { type: types.REMOVE_PLAYLIST_CONTENT_SUCCESS, payload });
    },
    signFor(next: number) {
      hours = next;
    },
    countRequests(task: () => void) {
      const before = requests;
      task();
      return requests - before;
    },
  };
  receive(0);
  return phone;
}

test('a photo that arrives costs whoever has read on one page, and the next one follows without a hole', () => {
  const phone = open(500);
  for (const _page of numbers(5)) phone.goOn();
  phone.change(ids => [900, ...ids]);
  phone.hearNews();
  expect(phone.ids()).toEqual(phone.album().slice(0, 6 * SIZE + 1));
  // With 289 photos held out of 501, the remaining 212 take five pages. Starting over behind the
  // first page would take ten.
  expect(phone.countRequests(phone.readToEnd)).toBe(5);
  expect(phone.ids()).toEqual(phone.album());
});

test('a page that was asked for before the news leaves no hole', () => {
  const phone = open(200);
  // Cut before 900 arrives, this page holds ids 48 to 95 and an offset of 96, both counted in the
  // old album.
  const late = phone.respond(SIZE);
  phone.change(ids => [900, ...ids]);
  phone.goOn();
  phone.hearNews();
  phone.receive(SIZE, late);
  phone.readToEnd();
  expect(phone.ids()).toEqual(phone.album());
});

test('photos that go unnoticed while the list is read pull none of the others past the next page', () => {
  const phone = open(200);
  phone.goOn();
  // Ten photos go without news, so position 96 now belongs to id 106, and ids 96 to 105 have slid
  // into the stretch already read. The check is for containing the album, because the ten that are
  // gone may still be held.
  phone.change(ids => ids.filter(id => id < 20 || id > 29));
  phone.readToEnd();
  expect(phone.ids()).toEqual(expect.arrayContaining(phone.album()));
});

test('what was removed is gone at once, and the list goes on behind it', () => {
  const phone = open(200);
  phone.goOn();
  phone.remove([3, 60]);
  expect(phone.ids()).toEqual(phone.album().slice(0, 2 * SIZE - 2));
  expect(phone.held()).toMatchObject({ offset: 2 * SIZE - 2, pictureCount: 198 });
  phone.hearNews();
  // After the removal 94 of 198 photos are held, and the other 104 take three pages.
  expect(phone.countRequests(phone.readToEnd)).toBe(3);
  expect(phone.ids()).toEqual(phone.album());
});

test('an album that is opened again shows all that was loaded, and reads it anew as somebody comes near', () => {
  const phone = open(200);
  phone.readToEnd();
  phone.change(ids => ids.filter(id => id !== 150));
  phone.receive(0);
  expect(phone.ids().length).toBeGreaterThan(190);
  // The paging goes back to the end of the first page while the slides behind it stay visible.
  expect(phone.held()).toMatchObject({ offset: SIZE, hasNext: true });
  phone.readToEnd();
  expect(phone.ids()).toEqual(phone.album());
});

test('photos whose URLs are running out do not count as read', () => {
  const phone = open(200);
  phone.signFor(2);
  phone.goOn();
  phone.signFor(6);
  phone.goOn();
  phone.hearNews();
  // The second page runs out in two hours, so reading resumes at 48. The third page lies behind it
  // and is outdated too, although its own URLs last six hours: 2 * 48 = 96.
  expect(phone.held()).toMatchObject({ offset: SIZE, outdated: 2 * SIZE, hasNext: true });
});

test('whatever has happened, reading on after a refresh ends with the album as it is', () => {
  // A fixed seed makes every run draw the same happenings, so a failing round can be repeated.
  let seed = 1;
  const random = (below: number) => {
    seed = (seed * 48_271) % 2_147_483_647;
    return seed % below;
  };
  for (let round = 0; round < 100; round += 1) {
    const phone = open(random(400));
    // New ids start at 1000, above the at most 399 photos an album opens with, so none is given
    // twice.
    let next = 1000;
    // Reading on stands here twice to be drawn twice as often as any other happening.
    const happenings = [
      phone.goOn,
      phone.goOn,
      phone.hearNews,
      () => phone.receive(0),
      () => phone.change(ids => [...numbers(random(70)).map(() => next++), ...ids]),
      () => phone.change(ids => ids.filter(() => random(10) > 0)),
      () => phone.remove(phone.ids().filter(() => random(10) === 0)),
    ];
    for (const _step of numbers(12)) happenings[random(happenings.length)]?.();
    phone.receive(0);
    phone.readToEnd();
    expect(phone.ids()).toEqual(phone.album());
  }
});
