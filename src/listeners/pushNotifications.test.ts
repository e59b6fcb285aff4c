/*
 * Runs notifications through the handlers with the real reducer and checks which actions they
 * dispatch, which toasts they show and where they lead. Except for the taps that wait for the
 * signed-in screens, the cases go through receive, which builds a signed-in store, wraps its
 * dispatch and puts a recorder in place of the navigation. Where a handler waits for a request,
 * the test finds that action among those sent and calls its resolve itself.
 */
import { createStore } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { ToasterService } from '@/core/toasterService';
import { type Navigation, navigationRef } from '@/navigation/navigation';
import { buildValue } from '@/platform/buildConfig';
import { links } from '@/platform/links';
import { push } from '@/platform/push';
import { reducer } from '@/state/reducer';
import { followUrl } from './incomingLinks';
import { pushNotifications } from './pushNotifications';

jest.useFakeTimers();

/** Handles one notification for a signed-in user; answers what was sent and where the user was led. */
function receive(event: string, object: unknown, details: object, how: object) {
  const store = createStore(reducer);
  // processNotification gives up when the user has no token, so the sign-in comes first. It goes
  // straight to the store and stays out of the recorded actions.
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
  // The three ways to move share one recorder, so the cases check the page and its parameters but
  // not which method led there.
  const navigation = { navigate: go, returnTo: go, push: go } as unknown as Navigation;
  // getEvent finds the name in data, while getZyrObject and the readers of details go on to
  // data.payload. The data of this line would replace one given in how.
  const payload = { ...how, data: { zyrEvent: event, payload: { zyrObject: object, details } } };
  pushNotifications.processNotification(payload, { dispatch, getState: store.getState }, navigation);
  jest.runAllTimers();
  // types is a copy made now, while sent and went go on growing when a test resolves a request
  // later. What answer dispatches is not recorded.
  return { sent, types: sent.map(({ type }) => type), went, answer: store.dispatch };
}
/**
 * foreground decides first: a payload with it set goes to handleForeground before userInteraction
 * is looked at.
 */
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
  // Only the last step counts, and toMatchObject lets it carry more parameters than the row names.
  if (destination) expect(went.at(-1)).toMatchObject(destination);
  else expect(went).toEqual([]);
});

test.each([
  ['is there', [{ framePk: 6, memberId: 1 }], ['Frames', {}]],
  ['is gone', [{ framePk: 7, memberId: 2 }], ['AlertDialog', { titleTl: 'common.inviteExpiredOrRedeemed' }]],
])('a tapped invitation to a frame %s', async (_state, invites, destination) => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'f', name: 'Frames' });
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never);
  const details = { action: 'shared-frame-invite-received', target: { framePk: 6 } };
  const { sent, went, answer } = receive('zyrDataUpdate', 'sharedFrames', details, tapped);
  // The invites reach the store before the requests are resolved, so whatever goes on after them
  // finds the list filled.
  answer({ type: types.GET_FRAME_INVITES_SUCCESS, payload: { invites } } as Action);
  for (const { type, payload } of sent as { type: string; payload?: { resolve?: () => void } }[])
    if (type === types.GET_FRAMES || type === types.GET_FRAME_INVITES) payload?.resolve?.();
  await jest.advanceTimersByTimeAsync(0);
  expect(went.at(-1)).toEqual(destination);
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

test.each([
  ['notification', () => receive('newRequest', {}, {}, tapped)],
  ['link', () => followUrl(`${buildValue('APP_ID')}://frames`)],
])('A %s tapped while another notification waits for the feed keeps its page', (_kind, tapNext) => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();
  const details = { action: 'item-like', playlistId: 4, notificationFeedId: 'n1' };
  const { sent, went } = receive('zyrDataUpdate', 'like', details, tapped);
  tapNext();
  // sent and went belong to the first tap, while a second notification has a store and a recorder
  // of its own. An empty went therefore shows that the late feed answer of the first no longer
  // leads anywhere.
  for (const { type, payload } of sent as { type: string; payload: { resolve: () => void } }[])
    if (type === types.GET_ACTIVITY_FEED_WITH_RESOLVE) payload.resolve();
  expect(went).toEqual([]);
  dispatch.mockRestore();
});

test.each([
  ['the same person', 'ann', [['Friends']]],
  ['somebody else', 'bob', []],
])('What was tapped without screens waits for those of %s', (_who, username, expected) => {
  const store = createStore(reducer);
  const signIn = (user: object) =>
    store.dispatch({ type: types.SUBMIT_LOGIN_SUCCESS, payload: { user } } as never);
  const configure = jest.spyOn(push, 'configure').mockReturnValue();
  const went: unknown[][] = [];
  const navigation = { returnTo: (...step: unknown[]) => void went.push(step) } as unknown as Navigation;
  signIn({ username: 'ann', token: 'one' });
  // The navigation given here has no methods, so the tap has to be kept until followTapped brings
  // one that works.
  pushNotifications.configure(store, {} as Navigation);
  configure.mock.lastCall?.[0].onNotification({ ...tapped, data: { zyrEvent: 'newRequest' } });
  signIn({ username, token: 'two' });
  // The name is compared and not the token, so ann is led to Friends although her second sign-in
  // has another token. The trailing call runs the returned clean-up, without which the screens
  // would stay registered and the tap of the next row would not wait.
  pushNotifications.followTapped(store, navigation)();
  expect(went).toEqual(expected);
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

const frames = [types.GET_FRAMES, types.GET_FRAME_INVITES, types.GET_UNSHARED_FRAMES];
const gifts = [types.GET_GIFTS, types.GET_GIFT_INVITES];
const albums = [types.GET_PLAYLISTS, types.GET_SHARED_PLAYLIST_INVITES];
const update = 'zyrDataUpdate';
/**
 * One target serves all rows, and the handlers take from it the fields they need; the first row's
 * notice is put together from Al and Trip.
 */
const target = { playlistId: 4, playlistName: 'Trip', friend: { fullName: 'Al' }, framePk: 6, giftId: 9 };

// The columns are event, object, action, notice and further requests. An undefined notice means
// that no toast may appear, and a request listed twice has to be sent twice.
test.each([
  [
    update,
    'sharedPlaylists',
    'invite-accepted',
    'Al joined your album Trip.',
    [
      types.ADD_SHARED_PLAYLIST_NEW_AUDIENCE,
      ...albums,
      types.SHARED_PLAYLIST_MEMBERS,
      types.SET_PHOTOS_TAB_BADGE,
      ...albums,
    ],
  ],
  [update, 'sharedPlaylists', 'item-upload', 'Message', []],
  [update, 'emailPhotoRequests', 'email-requests-received', 'Message', [types.GET_EMAIL_SHIELD_REQUESTS]],
  [update, 'dynamicPlaylists', '', undefined, [types.GET_DYNAMIC_PLAYLISTS, types.GET_PLAYLISTS]],
  [update, 'like', 'item-like', 'Message', []],
  [update, 'sharedFrames', 'shared-frame-invite-received', 'New Frame Invitation', frames],
  [
    update,
    'sharedFrames',
    'shared-frame-playlist-added',
    undefined,
    [types.GET_SHARED_FRAME_PLAYLISTS, ...frames],
  ],
  [update, 'gifting', 'gifting-invite-contributor', 'Message', gifts],
  [update, 'gifting', 'gifting-gift-redeemed-gifter', undefined, [...gifts, types.GET_FRAMES]],
  [update, 'gifting', 'gifting-invite-declined', undefined, [...gifts, types.GET_GIFT_CONTRIBUTORS]],
  [
    'zyrPhotoReceived',
    '',
    'email-items-received',
    'Title',
    [types.NOTIFICATION_ITEM_RECEIVED, types.SET_EMAIL_SHIELD_INTRO_DONE],
  ],
  ['zyrFriendComment', '', '', 'Title', []],
  ['zyrItemUploaded', '{"type":"playlist"}', '', undefined, [types.GET_PLAYLISTS]],
  ['zyrUploadPrompt', '', '', undefined, [types.SHOW_ACTIVITY]],
  ['zyrDSNewTransfer', '', '', undefined, [types.GET_TRANSFER_DETAILS]],
  ['zyrDSTransferComplete', '', '', undefined, [types.GET_ALBUMS, types.GET_ALBUM_LIST]],
])('In use, %s %s %s', (event, object, action, notice, requests) => {
  const toast = jest.spyOn(ToasterService, 'toast').mockReset();
  const texts = { title: 'Title', message: 'Message' };
  const { types: sent } = receive(event, object, { action, target }, { ...inUse, ...texts });
  const always: string[] = [types.RESET_NOTIFICATION, types.GET_FRIENDS, types.GET_FRIENDS_INVITES];
  // The common actions are taken out wherever they stand, so a row names just what its own event
  // adds, in order.
  expect(sent.filter(type => !always.includes(type))).toEqual(requests);
  expect(toast.mock.calls.map(([{ text }]) => text)).toEqual(notice ? [notice] : []);
});

/** Has no text form: `String()` throws. */
const odd = { toString: 1, valueOf: 1 };
/**
 * textOf answers an empty text for an object without calling String on it, so these ids are read
 * as 0 and the action as an empty one.
 */
const oddDetails = { action: odd, playlistId: odd, notificationFeedId: odd, target: { framePk: odd } };

// Plain objects inherit names such as __proto__ and hasOwnProperty, so a lookup by name in one
// would find something that is no handler.
test.each([
  ['__proto__', {}, {}],
  ['hasOwnProperty', {}, {}],
  ['zyrDataUpdate', '__proto__', {}],
  ['zyrDataUpdate', odd, oddDetails],
  ['zyrPhotoReceived', { username: odd }, oddDetails],
  ['zyrEmailPhotoAccepted', { username: odd }, { notificationFeedId: 'n1' }],
])('A malformed %s about %j stops nothing', (event, object, details) => {
  for (const how of [tapped, inUse]) {
    // The badge becomes an empty text, then NaN, and NaN >= 0 is false, so no number is set.
    const fields = { title: odd, message: odd, badge: odd, md5: odd };
    expect(() => receive(event, object, details, { ...how, ...fields })).not.toThrow();
  }
});
