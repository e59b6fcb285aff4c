/*
 * Loads the activity feed, single entries of it and their photos, marks entries as seen, resets
 * notifications and fetches the user's activities. getActivityFeed is a generator because it
 * answers its caller with two values and may ask for the email senders on the way; the rest is
 * described to requestHandler. activityBindings decides which requests replace each other, and one
 * generator serves two action types under different rules.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import { path } from '@/api/path';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { FeedPhotoChoice } from '@/core/payloads/activityPayloads';
import { token, username } from '@/state/account/userSelectors';
import { every, latest, latestPer } from '../binding';
import { requestHandler } from '../requestHandler';
import { rejectCallback, resolveCallbackWithParams } from '../sagaCallbacks';

function* getActivityFeed(
  action: ActionOf<'GET_ACTIVITY_FEED' | 'GET_ACTIVITY_FEED_WITH_RESOLVE'>,
): SagaIterator {
  // The payload may be missing altogether. The default for shouldGetEmailSenders applies only to
  // undefined, so a caller has to pass false to leave the senders out.
  const { lastKey: oldLastKey, limit, shouldGetEmailSenders = true } = action.payload ?? {};
  try {
    const sessionToken = (yield* select(token)) ?? '';
    const { data, lastKey, boldStrings } = yield* call(
      Lumora.activityFeed.getActivityFeed,
      sessionToken,
      oldLastKey,
      limit,
    );
    if (shouldGetEmailSenders) yield* put({ type: types.GET_EMAIL_SHIELD_SENDERS });
    // The key this request started from travels with the new one, so that a listener can tell
    // which stretch of the feed the data continues.
    yield* put({
      type: types.GET_ACTIVITY_FEED_SUCCESS,
      payload: { data, lastKey, oldLastKey, boldStrings },
    });
    resolveCallbackWithParams(action, data, lastKey);
  } catch (error) {
    yield* put({ type: types.GET_ACTIVITY_FEED_ERROR, payload: { error } });
    rejectCallback(action, error);
  }
}

const getOneActivityFeed = requestHandler('GET_ONE_ACTIVITY_FEED', {
  send: (sessionToken, { id }) => Lumora.activityFeed.getOneActivityFeed(sessionToken, id),
  succeeded: ({ data }) => [
    { type: types.GET_EMAIL_SHIELD_SENDERS },
    { type: types.GET_ONE_ACTIVITY_FEED_SUCCESS, payload: { data } },
  ],
  resolve: ({ data }) => data,
  failed: error => ({ type: types.GET_ACTIVITY_FEED_ERROR, payload: { error } }),
});

/** The state has marked them already; the service follows. */
const setActivityFeedSeen = requestHandler('SET_ACTIVITY_FEED_SEEN', {
  send: (sessionToken, { notificationIds }) =>
    Lumora.activityFeed.setActivityFeedSeen(sessionToken, notificationIds),
});

/**
 * Builds the query from the lists that have items, in the fixed order s3Keys, mediaItemIds,
 * pictureIds. With s3Keys of two items, no mediaItemIds and pictureIds [7], it makes one piece for
 * s3Keys and one for pictureIds and joins them with "&". Each list is joined by commas before the
 * path tag sees it, so it enters as a single value. With no items at all, the default gives an
 * empty path.
 */
function photoQuery({ s3Keys, mediaItemIds, pictureIds }: FeedPhotoChoice) {
  const [first = path``, ...others] = Object.entries({ s3Keys, mediaItemIds, pictureIds })
    .filter(([, items]) => items?.length)
    .map(([name, items = []]) => path`${name}=${items.join(',')}`);
  return others.reduce((query, next) => path`${query}&${next}`, first);
}

const getActivityFeedPhotos = requestHandler('GET_ACTIVITY_FEED_PHOTOS', {
  send: (sessionToken, payload) =>
    Lumora.activityFeed.getActivityFeedPhotos(sessionToken, payload.playlistId, photoQuery(payload)),
  succeeded: (result, { payload: { notificationId } }) => ({
    type: types.GET_ACTIVITY_FEED_PHOTOS_SUCCESS,
    payload: { notificationId, result },
  }),
  resolve: result => result,
});

const reset = requestHandler('RESET_NOTIFICATION', {
  send: (sessionToken, _payload, state) => {
    const ownName = username(state);
    // Without a token or a name nothing is sent. The rejection has no reason, so `failed` sees
    // undefined and its action carries an empty payload, which sets this case apart from a failure
    // of the service.
    return sessionToken && ownName ? Lumora.notification.reset(sessionToken, ownName) : Promise.reject();
  },
  succeeded: () => ({ type: types.RESET_NOTIFICATION_SUCCESS, payload: {} }),
  failed: error => ({ type: types.RESET_NOTIFICATION_ERROR, payload: error ? { error } : {} }),
});

const getUserActivities = requestHandler('GET_USER_ACTIVITIES', {
  send: sessionToken => Lumora.userActivities.getUserActivities(sessionToken),
  succeeded: activities => ({ type: types.GET_USER_ACTIVITIES_SUCCESS, payload: { activities } }),
  failed: error => ({ type: types.GET_USER_ACTIVITIES_ERROR, payload: { error } }),
});

/**
 * A plain feed request replaces an older one, while those with a resolver run side by side so that
 * each caller gets its page. Seen marks replace each other only for the same ids in the same
 * order: [1,2] and [2,1] give different keys, and both are sent.
 */
export const activityBindings = [
  latest('GET_ACTIVITY_FEED', getActivityFeed),
  every('GET_ACTIVITY_FEED_WITH_RESOLVE', getActivityFeed),
  latestPer(['id'], 'GET_ONE_ACTIVITY_FEED', getOneActivityFeed),
  latestPer(['notificationIds'], 'SET_ACTIVITY_FEED_SEEN', setActivityFeedSeen),
  every('GET_ACTIVITY_FEED_PHOTOS', getActivityFeedPhotos),
  latest('RESET_NOTIFICATION', reset),
  latest('GET_USER_ACTIVITIES', getUserActivities),
];
