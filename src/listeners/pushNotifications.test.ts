import { createStore } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Navigation } from '@/navigation/navigation';
import { links } from '@/platform/links';
import { reducer } from '@/state/reducer';
import { pushNotifications } from './pushNotifications';

jest.useFakeTimers();

/** Handles one notification for a signed-in user; answers what was sent and where the user was led. */
function receive(event: string, object: unknown, details: object, how: object) {
  const store = createStore(reducer);
  store.dispatch({
    type: types.SUBMIT_LOGIN_SUCCESS,
    payload: { user: { username: 'ann', token: 'secret' } },
  } as never);
  const sent: Action[] = [];
  const dispatch = ((action: Action) => {
    sent.push(action);
    return store.dispatch(action);
  }) as typeof store.dispatch;
  const went: unknown[][] = [];
  const go = (...step: unknown[]) => void went.push(step);
  const navigation = { navigate: go, returnTo: go, push: go } as unknown as Navigation;
  const payload = { ...how, data: { zyrEvent: event, payload: { zyrObject: object, details } } };
  pushNotifications.processNotification(payload, { dispatch, getState: store.getState }, navigation);
  jest.runAllTimers();
  return { sent, types: sent.map(({ type }) => type), went };
}
const tapped = { userInteraction: true, foreground: false };
const inUse = { userInteraction: false, foreground: true };

test.each([
  ['newRequest', {}, {}, ['Friends']],
  ['zyrPhotoReceived', { username: 'al' }, {}, ['FriendActivities', { friend: { username: 'al' } }]],
  [
    'zyrDataUpdate',
    'sharedPlaylists',
    { action: 'item-upload', playlistId: 4 },
    ['PlaylistContent', { playlistId: 4 }],
  ],
  [
    'zyrDataUpdate',
    'sharedFrames',
    { action: 'shared-frame-invite-accepted', target: { framePk: 6 } },
    ['Frames', {}],
  ],
  [
    'zyrDataUpdate',
    'gifting',
    { action: 'gifting-gift-redeemed-contributor', target: { playlistId: 8 } },
    ['PlaylistContent', { playlistId: 8 }],
  ],
  ['zyrDSTransferComplete', undefined, {}, undefined],
  ['zyrItemUploaded', undefined, {}, undefined],
])('A tapped %s about %j', (event, object, details, destination) => {
  const { went } = receive(event, object, details, tapped);
  if (destination) expect(went.at(-1)).toMatchObject(destination);
  else expect(went).toEqual([]);
});

test('A tapped notification with a feed entry waits for the feed and then opens the entry', () => {
  const details = { action: 'item-like', playlistId: 4, notificationFeedId: 'n1' };
  const { sent, went } = receive('zyrDataUpdate', 'like', details, tapped);
  expect(sent).toContainEqual({ type: types.SET_ACTIVITY_FEED_SEEN, payload: { notificationIds: ['n1'] } });
  expect(went).toEqual([]);
  const request = sent.find(({ type }) => type === types.GET_ACTIVITY_FEED_WITH_RESOLVE);
  (request as { payload: { resolve: () => void } }).payload.resolve();
  expect(went.at(-1)).toMatchObject(['ActivityFeedContentViewer', { notificationId: 'n1' }]);
});

test('An information notification opens its address as a web page', () => {
  const open = jest.spyOn(links, 'openWebPage').mockResolvedValue();
  receive('zyrInformationPush', undefined, { redirect_url: 'https://a.example' }, tapped);
  expect(open).toHaveBeenCalledWith('https://a.example');
});

test('While the application is in use a notification refreshes and leads nowhere', () => {
  const details = { action: 'member-removed', playlistId: 4 };
  const { types: sent, went } = receive('zyrDataUpdate', 'sharedPlaylists', details, inUse);
  expect(went).toEqual([]);
  expect(sent).toEqual([
    types.RESET_NOTIFICATION,
    types.SET_PHOTOS_TAB_BADGE,
    types.GET_PLAYLISTS,
    types.GET_SHARED_PLAYLIST_INVITES,
    types.REMOVE_ACTIVITY_FEED_S3LINK_AND_PHOTO,
    types.GET_FRIENDS,
    types.GET_FRIENDS_INVITES,
  ]);
});

/** Has no text form: `String()` throws. */
const odd = { toString: 1, valueOf: 1 };
const oddDetails = { action: odd, playlistId: odd, notificationFeedId: odd, target: { framePk: odd } };

test.each([
  ['__proto__', {}, {}],
  ['hasOwnProperty', {}, {}],
  ['zyrDataUpdate', '__proto__', {}],
  ['zyrDataUpdate', odd, oddDetails],
  ['zyrPhotoReceived', { username: odd }, oddDetails],
  ['zyrEmailPhotoAccepted', { username: odd }, { notificationFeedId: 'n1' }],
])('A malformed %s about %j stops nothing', (event, object, details) => {
  for (const how of [tapped, inUse]) {
    const fields = { title: odd, message: odd, badge: odd, md5: odd };
    expect(() => receive(event, object, details, { ...how, ...fields })).not.toThrow();
  }
});
