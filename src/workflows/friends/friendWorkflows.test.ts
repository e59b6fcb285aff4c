/*
 * Runs the handlers of four binding lists against a mocked callApi and checks which requests go
 * out, which actions are put and how the caller's callbacks are called. The helper request does
 * this for the tests: it sets up the answers, finds the handler by action type, starts it and
 * moves the fake clock on. Two tables drive the plain cases of success and refusal, comparing the
 * action types in their exact order. The tests after them cover what the tables do not look at,
 * such as message texts, a missing session and the built query.
 */
import { callApi } from '@/api/callApi';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { SubmissionError } from '@/core/submissionError';
import { analytics } from '@/platform/analytics';
import { activityBindings } from '../activity/activitySagas';
import { emailSenderBindings } from '../emailSenders/emailSenderSagas';
import { runHandler } from '../testing/runHandler';
import { friendActivityBindings } from './friendActivitySagas';
import { friendBindings } from './friendSagas';

// The mock sits below the Lumora calls, so the paths and queries they build are tested as well.
// Jest moves this call above the imports, so the handlers load with the mock in place.
jest.mock('@/api/callApi', () => ({ callApi: jest.fn() }));

/**
 * A handler is looked up by type with find, so if two lists bound the same type, the one spread
 * first would be run.
 */
const bindings = [...friendBindings, ...friendActivityBindings, ...activityBindings, ...emailSenderBindings];

/**
 * The keys must match method and path exactly, query included; a request not listed gets { data:
 * [] }. The second activity has deletedPhotos so that a test can see it dropped, and the
 * nextEvaluatedKey of 2 is what the caller later receives as the cursor.
 */
const responses: Record<string, unknown> = {
  'GET /v1/friends/': { friends: [] },
  'GET /v1/friends/invites': { invites: [] },
  'GET /v1/users/activities/friend': {
    items: [{ timestamp: 3 }, { timestamp: 2, deletedPhotos: ['k'] }],
    nextEvaluatedKey: 2,
  },
  'GET /v1/users/activities': { items: [] },
  'GET /v3/notification-feed?lastKey=K': { data: [], lastKey: 'L' },
};

/** Runs the bound handler; the request that `refused` names fails with that message. */
async function request(action: Action, refused: Record<string, string> = {}, user = {}) {
  const requests: string[] = [];
  jest.mocked(callApi).mockImplementation(async (method, path) => {
    const name = `${method} ${path}`;
    // Noted before the refusal below, so a refused request appears in the list too.
    requests.push(name);
    // Throws a plain object and not an Error, which is why the refused cases can compare with {
    // message: 'No' }.
    if (name in refused) throw { message: refused[name] };
    return (responses[name] ?? { data: [] }) as never;
  });
  // Collects the calls of both callbacks in order, so a callback that is missing or called twice
  // shows up in the comparison.
  const outcome: unknown[][] = [];
  const payload = {
    ...(action.payload as object),
    resolve: (...values: unknown[]) => outcome.push(['resolved', ...values]),
    reject: (...values: unknown[]) => outcome.push(['rejected', ...values]),
  };
  const handler = bindings.find(({ type }) => type === action.type)?.handler;
  // Without this an action nobody handles would fail later with a far less clear message.
  if (!handler) throw new Error(`${action.type} is not bound`);
  // The given user fields are spread last and so replace the defaults; { token: undefined } makes
  // a run without a session.
  const slices = { user: { token: 't', username: 'me', ...user } };
  const run = runHandler(handler, { ...action, payload } as never, slices);
  // GET_FRIENDS holds its result back for 1000 ms, so a shorter step would end the test before its
  // success action. The async form also lets pending promises settle between timers.
  await jest.advanceTimersByTimeAsync(1000);
  // The types are gathered only now, after the clock has moved, since actions put during the wait
  // have to be included.
  return { ...run, requests, outcome, sentTypes: run.sent.map(({ type }) => type) };
}

// The fake clock must be in place before a handler starts its delay, and the spy keeps analytics
// from recording anything.
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(analytics, 'logAction').mockReturnValue(undefined);
});

const edit = { lookupKey: 'ann', playlistId: 7, friendName: 'Ann' };
const email = 'a@x';
const photo = { s3Key: 'k', albumId: 1, timestamp: 2, friend: 'ann' };
const comment = { isReceived: true, md5: 'D', comment: 'c', friend: 'ann', timestamp: 2 };

/**
 * A row holds the action, the types it must put in order, and the values that the resolve callback
 * must receive.
 */
const served: [Action, string[], unknown[]][] = [
  [{ type: types.GET_FRIENDS }, [types.GET_FRIENDS_SUCCESS], []],
  [
    { type: types.ACCEPT_FRIEND_INVITE, payload: { requester: 'ann' } },
    [types.ACCEPT_FRIEND_INVITE_SUCCESS, types.GET_FRIENDS_SUCCESS],
    [],
  ],
  [{ type: types.ADD_FRIEND, payload: edit }, [types.SHOW_TOAST, types.ADD_FRIEND_SUCCESS], []],
  [
    {
      type: types.ADD_FRIEND,
      payload: { ...edit, allowSuccessToast: false, selectedPlaylistId: 12, isSharedPlaylist: false },
    },
    [types.ADD_FRIEND_SUCCESS, types.GET_SHARABLE_FRIENDS_SUCCESS],
    [],
  ],
  [{ type: types.REMOVE_FRIEND, payload: { lookupKey: 'ann' } }, [types.UPDATE_FRIEND_SUCCESS], []],
  [
    { type: types.GET_FRIEND_ACTIVITIES, payload: { friend: { username: 'ann' } } },
    [types.GET_FRIEND_ACTIVITIES_SUCCESS, types.GET_FRIENDS_SUCCESS],
    [[expect.objectContaining({ timestamp: 3 })], 2],
  ],
  [
    { type: types.GET_FRIEND_ACTIVITIES, payload: { friend: { username: 'ann' }, shouldGetFriends: false } },
    [types.GET_FRIEND_ACTIVITIES_SUCCESS],
    [[expect.objectContaining({ timestamp: 3 })], 2],
  ],
  [
    { type: types.SEND_PHOTO_COMMENT, payload: comment },
    [types.GET_COMMENTS, types.GET_COMMENTS_SUCCESS, types.UPDATE_SEEN_TIMESTAMP_SUCCESS],
    [],
  ],
  [{ type: types.DELETE_ACTIVITY_PHOTO, payload: photo }, [types.DELETE_ACTIVITY_PHOTO_SUCCESS], []],
  [
    { type: types.GET_ACTIVITY_FEED },
    [types.GET_EMAIL_SHIELD_SENDERS, types.GET_ACTIVITY_FEED_SUCCESS],
    [[], undefined],
  ],
  [
    { type: types.GET_ACTIVITY_FEED, payload: { lastKey: 'K', limit: 10, shouldGetEmailSenders: false } },
    [types.GET_ACTIVITY_FEED_SUCCESS],
    [[], 'L'],
  ],
  [
    { type: types.GET_EMAIL_SHIELD_SENDERS },
    [types.GET_EMAIL_SHIELD_SENDERS_SUCCESS],
    [{ allowed: [], blocked: [] }],
  ],
  [
    { type: types.ACCEPT_EMAIL_SHIELD_SENDER_REQUEST, payload: { email } },
    [types.GET_EMAIL_SHIELD_REQUESTS, types.ACCEPT_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS],
    [],
  ],
  [
    { type: types.BLOCK_EMAIL_SHIELD_SENDER_REQUEST, payload: { email } },
    [
      types.GET_EMAIL_SHIELD_SENDERS,
      types.GET_EMAIL_SHIELD_REQUESTS,
      types.BLOCK_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS,
    ],
    [],
  ],
  [
    { type: types.ERASE_EMAIL_SHIELD_SENDER, payload: { email } },
    [types.ERASE_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER],
    [],
  ],
];

test.each(served)('%j is served', async (action, expected, values) => {
  const { sentTypes, outcome } = await request(action);
  expect(sentTypes).toEqual(expected);
  // Compares the whole list, so exactly one call is allowed, and it must be to resolve.
  expect(outcome).toEqual([['resolved', ...values]]);
});

const refusal = { message: 'No' };
/**
 * A row holds the action, the request that fails, the types put and the values given to reject.
 * These values differ by handler: undefined where the error is withheld, a SubmissionError for
 * forms, or the refusal as it was thrown.
 */
const refused: [Action, string, string[], unknown[]][] = [
  [
    { type: types.UPDATE_FRIEND, payload: edit },
    'PUT /v1/friends/ann',
    [types.SHOW_TOAST_ERROR, types.RESET_ADD_FRIEND_ERROR],
    [undefined],
  ],
  [
    { type: types.SEND_PHOTO_TO_FRIENDS, payload: { friends: ['ann@x'], photoIds: [1] } },
    'POST /v1/friends/photos/',
    [types.SHOW_TOAST_ERROR, types.SEND_PHOTO_TO_FRIENDS_ERROR],
    [new SubmissionError({ _error: new Error('No') })],
  ],
  [
    { type: types.GET_ACTIVITY_FEED_WITH_RESOLVE },
    'GET /v3/notification-feed',
    [types.GET_ACTIVITY_FEED_ERROR],
    [refusal],
  ],
  [
    { type: types.GET_EMAIL_SHIELD_SENDERS },
    'GET /v3/email-shield/senders?status=blocked',
    [types.GET_EMAIL_SHIELD_SENDERS_ERROR],
    [refusal],
  ],
  [
    { type: types.BLOCK_EMAIL_SHIELD_SENDER_REQUEST, payload: { email } },
    'POST /v3/email-shield/requests/block',
    [types.GET_EMAIL_SHIELD_REQUESTS],
    [undefined],
  ],
  [
    { type: types.SET_EMAIL_SHIELD_STATUS, payload: { status: false } },
    'PUT /v1/auth/settings',
    [],
    [refusal],
  ],
];

test.each(refused)('%j refused at %s', async (action, path, expected, values) => {
  const { sentTypes, outcome } = await request(action, { [path]: 'No' });
  expect(sentTypes).toEqual(expected);
  expect(outcome).toEqual([['rejected', ...values]]);
});

// The rows cover a message with two known fragments, one with a single fragment, and one that
// differs from a fragment only in case and so is shown unchanged.
test.each([
  ['You are already friends, and cannot add yourself', 'You cannot add yourself as a friend'],
  ['You sent a request already', 'You have sent a request already'],
  ['ALREADY FRIENDS', 'ALREADY FRIENDS'],
])('a friend request refused with "%s" tells the user "%s"', async (message, text) => {
  const { sent, outcome } = await request(
    { type: types.ADD_FRIEND, payload: edit },
    { 'POST /v1/friends/invites': message },
  );
  // toMatchObject leaves room for the toast's icon, which is not spelled out here.
  expect(sent).toMatchObject([
    { type: types.SHOW_TOAST_ERROR, payload: { text } },
    { type: types.RESET_ADD_FRIEND_ERROR, payload: { hasError: message } },
  ]);
  expect(outcome).toEqual([['rejected', undefined]]);
});

test('a friend who is gone already counts as removed', async () => {
  const { outcome } = await request(
    { type: types.REMOVE_FRIEND, payload: { lookupKey: 'ann' } },
    { 'DELETE /v1/friends/ann': 'The contact does not exist' },
  );
  expect(outcome[0]).toEqual(['resolved']);
});

test('what needs a photo or a session is not sent without one', async () => {
  // The payload holds only the two callbacks that the helper adds, so md5 is missing and the
  // handler stops before any request.
  const comments = await request({ type: types.GET_COMMENTS });
  expect([comments.requests, comments.sentTypes]).toEqual([[], [types.GET_COMMENTS_ERROR]]);
  const reset = await request({ type: types.RESET_NOTIFICATION }, {}, { token: undefined });
  expect([reset.requests, reset.sent]).toEqual([[], [{ type: types.RESET_NOTIFICATION_ERROR, payload: {} }]]);
});

test('the photos of a feed item are asked for by the lists that hold something', async () => {
  const { requests } = await request({
    type: types.GET_ACTIVITY_FEED_PHOTOS,
    payload: { notificationId: 'n', playlistId: 3, s3Keys: ['k1', 'k2'], mediaItemIds: [], pictureIds: [7] },
  });
  // The empty mediaItemIds leaves no parameter behind, and several keys are joined by a comma.
  expect(requests).toEqual(['GET /v1/playlists/3?s3Keys=k1,k2&pictureIds=7']);
});
