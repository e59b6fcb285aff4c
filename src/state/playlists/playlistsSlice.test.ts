import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Playlist, PlaylistSlide } from '@/core/records/playlistRecords';
import { music } from './castMusic';
import { initialState, type PlaylistsState, playlists } from './playlistsSlice';

/**
 * Runs the actions through the real reducer in order. Passing a state continues from it, which
 * lets a test compare instances before and after.
 */
const fold = (actions: Action[], state: PlaylistsState = initialState) => actions.reduce(playlists, state);

/**
 * The service sends covers as JSON text. Of these two entries, only the first becomes a thumbnail.
 */
const cover = (url: string, orientation = 1) => JSON.stringify([{ url, orientation }, { url: '' }]);

/** A fresh copy each time, as a new response of the service would be. */
const family = (): Playlist => ({
  id: 1,
  name: 'Family',
  type: 'normal',
  picture_count: 2,
  last_updated_date: 5,
  cover_urls: cover('a', 6),
  on_frames: [{ pk: '31' }, { pk: 32 }],
  sharing: { is_owner: true, contributors: [] },
});
/**
 * Shares the cover and the count of `family`, but belongs to someone else and has its own type,
 * which keeps it out of `normalPlaylistIds`.
 */
const mail = (): Playlist => ({
  ...family(),
  id: 2,
  type: 'email',
  sharing: { is_owner: false },
  on_frames: [],
});
const fetched = (...list: Playlist[]): Action => ({
  type: types.GET_PLAYLISTS_SUCCESS,
  payload: { playlists: list },
});

/**
 * The order matters: `changedMaps` reports names in this order and the cases compare with
 * `toEqual`, so expected names must be listed the same way.
 */
const MAPS = [
  'playlistIds',
  'normalPlaylistIds',
  'playlist',
  'playlistCoverUrl',
  'playlistThumbnail',
  'playlistSharing',
  'playlistFrameIds',
  'playlistFrame',
  'playlistContentCount',
] as const;
/**
 * Compares by identity, not by content: a map rebuilt with equal entries counts as changed,
 * because it would make the memoised selectors compute again.
 */
const changedMaps = (before: PlaylistsState, after: PlaylistsState) =>
  MAPS.filter(map => before[map] !== after[map]);

describe('a fetched list', () => {
  // Several tests continue from this one state, so a reducer that changed it in place would upset
  // the others.
  const held = fold([fetched(family(), mail())]);

  test('is normalised', () => {
    // Orientation 6 is turned into a rotation of 90 degrees.
    expect(held.playlistThumbnail[1]).toEqual([{ url: 'a', orientation: 6, rotation: 90 }]);
    expect(held.playlists[0]?.thumbs).toBe(held.playlistThumbnail[1]);
    // Frame keys arrive as text or as numbers ('31' and 32) and are held as numbers.
    expect(held.playlistFrameIds[1]).toEqual([31, 32]);
    expect(held).toMatchObject({
      normalPlaylistIds: [1],
      emailPlaylistId: 2,
      emailPlaylistIndex: 1,
      sharedPlaylistNotOwnedCount: 1,
      sharedPlaylistIdNotOwned: 2,
    });
  });

  // The same two frames the other way round. Only the two frame maps may change; the playlist's
  // record is kept although its raw `on_frames` differs.
  const swapped = [{ pk: 32 }, { pk: 31 }];
  const changes: [string, Playlist[], string[]][] = [
    ['nothing changed', [family(), mail()], []],
    ['a new name', [{ ...family(), name: 'Us' }, mail()], ['playlist']],
    ['a new member', [{ ...family(), sharing: { is_owner: true } }, mail()], ['playlist', 'playlistSharing']],
    [
      'frames in another order',
      [{ ...family(), on_frames: swapped }, mail()],
      ['playlistFrameIds', 'playlistFrame'],
    ],
    [
      'a new cover',
      [{ ...family(), cover_urls: cover('b') }, mail()],
      ['playlistCoverUrl', 'playlistThumbnail'],
    ],
    ['another order', [mail(), family()], ['playlistIds', 'playlist']],
  ];
  test.each(changes)('keeps every other map: %s', (_change, list, expected) => {
    const next = fold([fetched(...list)], held);
    expect(changedMaps(held, next)).toEqual(expected);
    // Even when the `playlist` map is new, as after a rename of the other playlist, the record of
    // the e-mail playlist must be the same instance.
    if (!expected.includes('playlistSharing')) expect(next.playlist[2]).toBe(held.playlist[2]);
  });

  test('that was only signed anew is no change at all', () => {
    // Expiry and signature differ with each call while the path stays, as when the same picture
    // gets a new signed address.
    const signed = (second: number) => {
      const covers = cover(`https://p.test/a.jpg?expires=${9e9 + second}&signature=s${second}`);
      return fetched({ ...family(), cover_urls: covers }, { ...mail(), cover_urls: covers });
    };
    const first = fold([signed(1)]);
    // Checks the whole state by identity, so not even `meta` may be rebuilt when nothing has
    // changed.
    expect(fold([signed(2)], first)).toBe(first);
  });

  // The broken text empties the thumbnails of playlist 1 instead of keeping its old ones, and the
  // fetch goes through for playlist 2.
  test('a cover text that cannot be read costs only that playlist its thumbnails', () => {
    const next = fold([fetched({ ...family(), cover_urls: '[{' }, mail())], held);
    expect(next.playlistThumbnail[1]).toEqual([]);
    expect(next.playlistThumbnail[2]).toBe(held.playlistThumbnail[2]);
  });

  // The index is a position in `playlistIds`, so removing the playlist before it must move it from
  // 1 to 0, or it would point past the end.
  test('a deleted playlist leaves the lists, and the e-mail playlist keeps its place', () => {
    const next = fold([{ type: types.DELETE_PLAYLIST_SUCCESS, payload: { playlistId: 1 } }], held);
    expect(next).toMatchObject({ playlistIds: [2], normalPlaylistIds: [], emailPlaylistIndex: 0 });
    expect(next.playlist[1]).toBeUndefined();
  });
});

test('unchanged invitations keep their instances', () => {
  const invitations = (): Action => ({
    type: types.GET_SHARED_PLAYLIST_INVITES_SUCCESS,
    payload: { sharedPlaylistInvites: [{ memberId: 8, playlistName: 'Trip' }, { memberId: 9 }] },
  });
  const held = fold([invitations()]);
  const next = fold([invitations()], held);
  expect(next.playlistInvite).toBe(held.playlistInvite);
  expect(next.playlistInviteIds).toBe(held.playlistInviteIds);
  // The payload also carries the invitations themselves, but the reducer reads just `memberIds`.
  const payload = { memberIds: [8], invites: [{ memberId: 8 }] };
  expect(
    fold([{ type: types.ACCEPT_SHARED_PLAYLIST_INVITE_SUCCESS, payload }], held).playlistInviteIds,
  ).toEqual([9]);
});

describe('content pages', () => {
  const slides = (...ids: string[]): PlaylistSlide[] => ids.map(uniqueHtmlId => ({ uniqueHtmlId }));
  // `startOffset` is where the request began and `offset` is where the next page begins. An
  // undefined start stands for a refresh, which replaces what is held.
  const page = (startOffset: number | undefined, offset: number, ...ids: string[]): Action => ({
    type: types.GET_PLAYLIST_CONTENT_SUCCESS,
    payload: {
      playlistId: 1,
      startOffset,
      playlist: { slides: slides(...ids), offset, hasNext: offset < 6 },
    },
  });
  const first = page(0, 2, 'a', 'b');
  const second = page(2, 4, 'c', 'd');
  const third = page(4, 6, 'e', 'f');

  // In the last case the list is back to 'ab' with offset 2 when the third page arrives. That page
  // starts at 4, so adding it would skip 'c' and 'd'; it is ignored instead.
  test.each([
    ['the next page extends', [first, second], 'abcd', 4],
    ['a refresh replaces', [first, second, page(undefined, 2, 'x', 'a')], 'xa', 2],
    ['a page from before a refresh leaves no hole', [first, second, first, third], 'ab', 2],
  ])('%s', (_case, actions, ids, offset) => {
    const held = fold(actions).playlistContent[1];
    expect(held?.slides?.map(slide => slide.uniqueHtmlId).join('')).toBe(ids);
    expect(held).toMatchObject({ offset, hasNext: true });
  });
});

describe('frame assignments', () => {
  const frameList: Action = {
    type: types.GET_SHARED_FRAME_PLAYLISTS_SUCCESS,
    payload: { framePk: 40, sharedFramePlaylists: [mail()] },
  };
  // Frame 40 shows only playlist 2 at first, and playlist 1 is on frames 31 and 32.
  const held = fold([fetched(family(), mail()), frameList]);
  const assignment = { frameIds: [40], playlistIds: [1], operation: 'add' as const };
  const assigned = fold([{ type: types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT, payload: assignment }], held);

  test('change both directions at once and ignore older lists until confirmed', () => {
    expect(assigned.playlistFrameIds[1]).toEqual([31, 32, 40]);
    expect(assigned.framePlaylistIds[40]).toEqual([2, 1]);
    expect(assigned.framePlaylist[40]?.[1]).toBe(held.playlist[1]);
    // Until the change is confirmed, a list read for frame 40 is dropped and the state stays the
    // same instance.
    expect(fold([frameList], assigned)).toBe(assigned);
    // The list of playlists is still folded in, but it names only frames 31 and 32 for playlist 1,
    // so the unconfirmed 40 has to survive it.
    expect(fold([fetched(family(), mail())], assigned).playlistFrameIds[1]).toEqual([31, 32, 40]);
    const confirmed = fold(
      [{ type: types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT_SUCCESS, payload: assignment }, frameList],
      assigned,
    );
    // Confirming lifts the block, so the very list that was ignored before now counts and takes
    // playlist 1 off the frame.
    expect(confirmed.framePlaylistIds[40]).toEqual([2]);
  });

  test('are undone when the service refuses', () => {
    const error = new Error('Refused');
    // Undoing must restore both directions and the lookup map, lift the block on the frame and
    // keep the error for display.
    const undone = fold(
      [{ type: types.UPDATE_FRAME_PLAYLIST_ASSIGNMENT_ERROR, payload: { ...assignment, error } }],
      assigned,
    );
    expect(undone.playlistFrameIds[1]).toEqual([31, 32]);
    expect(undone.playlistFrame[1]).toEqual({ 31: true, 32: true });
    expect(undone.framePlaylistIds[40]).toEqual([2]);
    expect(undone).toMatchObject({ framePreventPlaylistAssignChange: {}, meta: { error } });
  });

  // A repeated answer for a frame must rebuild neither that frame's maps nor those of the
  // playlists.
  test('an unchanged list of a frame keeps its maps', () => {
    const next = fold([frameList], held);
    expect(next.framePlaylist).toBe(held.framePlaylist);
    expect(next.framePlaylistIds).toBe(held.framePlaylistIds);
    expect(changedMaps(held, next)).toEqual([]);
  });
});

test('cast sessions are listed newest first and know the TV’s music by its key', () => {
  const linked: Action = {
    type: types.LINK_PLAYLIST_TO_TV_SUCCESS,
    payload: { tvLoginToken: 'b', playlistId: 1, duration: 600, linkedDevice: 'Den' },
  };
  // Linked at 10, 30 and 20, so newest first is b, c, a.
  const sessions = ['a', 'b', 'c'].map((token, index) => ({
    token,
    playlistId: 1,
    linkedAt: [10, 30, 20][index],
    endAt: 330,
  }));
  const state = fold([
    linked,
    { type: types.GET_TV_SESSIONS_SUCCESS, payload: sessions },
    {
      type: types.GET_TV_SESSION_SETTINGS_SUCCESS,
      payload: { tvLoginToken: 'b', settings: { musicUrl: music[4]?.url, volume: 0 } },
    },
  ]);
  expect(state.tvSession?.sessionIds[1]).toEqual(['b', 'c', 'a']);
  // The length comes from the times: 330 - 10 = 320. Session b keeps the 600 it was started with,
  // although its times would give 300.
  expect(state.tvSession?.session.a?.duration).toBe(320);
  // The music's address is held as its key, and a volume of 0 is kept as a real value instead of
  // being taken for a missing one.
  expect(state.tvSession?.session.b).toMatchObject({
    duration: 600,
    name: 'Den',
    musicUrl: 'jazz-happy',
    volume: 0,
  });
  const quit: Action = { type: types.QUIT_TV_SESSION_SUCCESS, payload: { tvLoginToken: 'b', playlistId: 1 } };
  expect(fold([quit], state).tvSession?.sessionIds[1]).toEqual(['c', 'a']);
});

test('signing out leaves nothing behind', () => {
  // `toBe` asks for the initial object itself, so no field can be carried over to the next
  // account.
  expect(fold([fetched(family()), { type: types.LOGOUT_SUCCESS }])).toBe(initialState);
});
