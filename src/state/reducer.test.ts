import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Album } from '@/core/records/albumRecords';
import { reducer } from './reducer';
import type { RootState } from './rootState';

const start = reducer(undefined, { type: types.RESET_REQUEST_STATE });

test('an action that nobody handles leaves the very same state', () => {
  expect(reducer(start, { type: types.SHOW_TOAST_ERROR, payload: { text: '' } })).toBe(start);
});

const person = { username: 'ben', userProfileId: 8, email: 'ben@x' };
const playlist = {
  id: 1,
  name: 'Family',
  type: 'normal' as const,
  picture_count: 2,
  cover_urls: '[{"url":"a","orientation":6}]',
  sharing: { is_owner: false, owner: person },
  on_frames: [{ pk: 4 }],
  eventHostId: 7,
};
const frame = { id: 4, frameId: 'f4', name: 'Hall', model: 'K15T-01', sharing: { role: 'admin' as const } };
const members = {
  owner: person,
  contributors: [{ contributorId: 9, role: 'member' as const, username: 'cat' }],
};

const responses: Action[] = [
  { type: types.GET_PLAYLISTS_SUCCESS, payload: { playlists: [playlist], userProfileId: 3 } },
  {
    type: types.GET_SHARED_PLAYLIST_INVITES_SUCCESS,
    payload: { sharedPlaylistInvites: [{ memberId: 5, owner: person }] },
  },
  { type: types.GET_DYNAMIC_PLAYLISTS_SUCCESS, payload: { google: [{ playlistId: 1, filters: {} }] } },
  {
    type: types.GET_PLAYLIST_CONTENT_SUCCESS,
    payload: { playlistId: 1, playlist: { slides: [{ uniqueHtmlId: '1:1' }], offset: 1, pictureCount: 1 } },
  },
  { type: types.SHARED_PLAYLIST_MEMBERS_SUCCESS, payload: { playlistId: 1, members } },
  {
    type: types.GET_SHARED_FRAME_PLAYLISTS_SUCCESS,
    payload: { framePk: 4, sharedFramePlaylists: [playlist] },
  },
  { type: types.GET_FRAMES_SUCCESS, payload: { frames: [frame] } },
  { type: types.GET_UNSHARED_FRAMES_SUCCESS, payload: { unsharedFrames: [{ id: 6, ownerUsername: 'x' }] } },
  { type: types.GET_FRAME_INVITES_SUCCESS, payload: { invites: [{ framePk: 7, memberId: 1 }] } },
  { type: types.GET_FRAME_MEMBERS_SUCCESS, payload: { frameId: 4, members } },
  {
    type: types.GET_FRAMES_STATUS_SUCCESS,
    payload: { framesStatus: { frames: [{ framePk: 4, connected: true }] } },
  },
  {
    type: types.GET_FRAME_SETTINGS_SUCCESS,
    payload: { framePk: 4, settings: { frame: { name: 'Hall', volume: '3' } } },
  },
  { type: types.GET_FRAMES_SPECS_SUCCESS, payload: { specs: { 'K15T-01': { name: 'Canvas', colors: [] } } } },
  { type: types.GET_GIFTS_SUCCESS, payload: { gifts: [{ id: 2, occasion: { name: 'Birthday' } }] } },
  {
    type: types.GET_GIFT_INVITES_SUCCESS,
    payload: { giftInvites: [{ contributorCode: 'c', lastUpdatedDate: 'd' }] },
  },
  {
    type: types.GET_FRIENDS_SUCCESS,
    payload: {
      friends: { friends: [{ ...person, status: 'success' }], invites: [{ requester: 'eve' }] },
    },
  },
  {
    type: types.GET_ACTIVITY_FEED_SUCCESS,
    payload: { data: [{ notificationId: 'n', timestamp: 1, type: 'friend-content', data: {} }] },
  },
  {
    type: types.GET_ALBUMS_SUCCESS,
    payload: { albums: [{ id: 1, name: 'A', type: 'Web', thumbs: [{ url: 'a' }] } as Album] },
  },
  {
    type: types.GET_PLAYLIST_LIKES_SUCCESS,
    payload: { playlistId: 1, data: { like: [{ mediaItemId: '5', likedBy: [8] }] }, userProfileId: 8 },
  },
  { type: types.GET_SOCIAL_NAMES_SUCCESS, payload: { data: { friends: [{ userProfileId: 8 }] } } },
  { type: types.GET_USER_PROFILE_SUCCESS, payload: { profile: { first_name: 'Ann' } } },
  { type: types.SHOW_EVENT_ID_SUCCESS, payload: { eventId: 7, event: { name: 'Party' } } },
  {
    type: types.LIST_EVENT_MEMBERS_SUCCESS,
    payload: { eventId: 7, members: [{ eventGuestId: 2, email: 'ben@x' }] },
  },
  { type: types.GET_FRAME_GIFT_SUCCESS, payload: { frameId: 'f4', gift: { id: 2 } } },
  {
    type: types.GET_FRAME_GIFT_GREETINGS_SUCCESS,
    payload: { frameId: 'f4', greetings: [{ message: 'Hi' }] },
  },
];

const slicesOf = (state: RootState) => Object.entries(state) as [string, Record<string, unknown>][];

/** Request marks are rewritten by each response; everything else is what screens render. */
function changedFields(before: RootState, after: RootState) {
  const held = Object.fromEntries(slicesOf(before));
  return slicesOf(after).flatMap(([name, slice]) =>
    Object.keys(slice)
      .filter(field => field !== 'meta' && name !== 'loading' && held[name]?.[field] !== slice[field])
      .map(field => `${name}.${field}`),
  );
}

test.each(responses.map(response => [response.type, response]))(
  'the same %s again keeps every list, map and record',
  (_type, response) => {
    const ready = reducer(start, { type: types.GET_FRAMES_SUCCESS, payload: { frames: [frame] } });
    const held = reducer(ready, response);
    if (response.type !== types.GET_FRAMES_SUCCESS) expect(changedFields(ready, held)).not.toEqual([]);
    expect(changedFields(held, reducer(held, structuredClone(response)))).toEqual([]);
  },
);

const signIn = (username: string): Action => ({
  type: types.SUBMIT_LOGIN_SUCCESS,
  payload: { user: { username, token: 't', userProfileId: 3 } },
});
const picked = [{ uri: 'private.jpg' }];
const step = (key: string, value: object) =>
  ({ type: types.UPDATE_PENDING_EVENT, payload: { eventHostId: 7, key, value } }) as Action;
const upload = (pictureId: number) => ({
  eventCensoredContentId: pictureId,
  senderEmail: 'cat@x',
  pictureId,
});
const annsDay: Action[] = [
  signIn('ann'),
  ...responses,
  step('addDetail', { password: 'private' }),
  step('addContent', { list: picked, skip: false }),
  step('addContributor', { list: ['guest@x'], skip: false }),
  { type: types.LIST_CENSORED_CONTENTS_SUCCESS, payload: { eventId: 7, list: [upload(2), upload(1)] } },
  {
    type: types.UPDATE_CENSORED_CONTENTS,
    payload: { eventId: 7, eventGuestId: 2, item: upload(1), action: 'approved' },
  },
  { type: types.SET_ASSET_UPLOAD_ONBOARDING, payload: { assets: picked, playlistId: 1 } },
  { type: types.SHOW_ACTIVITY, payload: { data: 'private' } },
];
const annsData = /private|Family|Hall|Party|ben@x/;

test.each<[string, Action]>([
  ['a sign-out', { type: types.LOGOUT_SUCCESS }],
  ['a sign-in under another name', signIn('maya')],
])(
  '%s leaves nothing of the last person but whom they invited to an event, and what they approved',
  (_name, end) => {
    const state = [...annsDay, end].reduce(reducer, start);
    expect(JSON.stringify(state).match(annsData)).toBeNull();
    expect(state.events.pendingEvent).toEqual({ 7: { addContributor: { list: ['guest@x'], skip: false } } });
    expect(state.events.contributorContents).toEqual({
      '7_2_approved': [expect.objectContaining(upload(1))],
    });
  },
);

test('a renewed token keeps everything', () => {
  expect([...annsDay, signIn('ann')].reduce(reducer, start).playlists.playlistIds).toEqual([1]);
});
