/*
 * Turns actions about the photos and comments exchanged with friends into service calls and puts
 * the results back as further actions. The reading of a conversation is a saga with its own error
 * handling; the other requests describe their steps to requestHandler, which runs them. Sending a
 * comment leads back to that saga: readConversations looks up the friend in the store and puts
 * GET_FRIEND_ACTIVITIES for it. Nothing is kept here between runs, so the friends in the store are
 * the one thing the handlers share. The bindings at the end tie the handlers to their action
 * types.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { token } from '@/state/account/userSelectors';
import type { RootState } from '@/state/rootState';
import { every, latest, latestPer, queued } from '../binding';
import { formError } from '../formError';
import { requestHandler } from '../requestHandler';
import { rejectCallback, resolveCallbackWithParams } from '../sagaCallbacks';

/**
 * Catches nothing itself: an error ends up in the error handling of the saga that called it.
 */
function* reloadFriends(sessionToken: string) {
  const friends = yield* call(Lumora.friends.getFriends, sessionToken);
  yield* put({ type: types.GET_FRIENDS_SUCCESS, payload: { friends } });
}

function* getFriendActivities(action: ActionOf<'GET_FRIEND_ACTIVITIES'>): SagaIterator {
  // Both flags count as true when left out. readConversations turns off only updateTimestamp, so
  // its readings reload the friends too.
  const { friend, nextTimestamp: key, updateTimestamp = true, shouldGetFriends = true } = action.payload;
  try {
    const sessionToken = (yield* select(token)) ?? '';
    const page = yield* call(Lumora.friendActivities.getFriendActivities, sessionToken, friend.username, key);
    const { nextTimestamp } = page;
    // Any deletedPhotos value that is truthy drops the entry, even an empty array. The cursor
    // comes from the page and not from the last entry kept: of the timestamps 3 and 2, with 2
    // deleted, only 3 remains, yet nextTimestamp stays 2.
    const activities = page.activities.filter(({ deletedPhotos }) => !deletedPhotos);
    yield* put({
      type: types.GET_FRIEND_ACTIVITIES_SUCCESS,
      payload: { activities: { activities, nextTimestamp }, friend, updateTimestamp },
    });
    // The activities are in the store before the friends are asked for, but the caller's callback
    // waits for both.
    if (shouldGetFriends) yield* reloadFriends(sessionToken);
    resolveCallbackWithParams(action, activities, nextTimestamp);
  } catch (error) {
    yield* put({ type: types.GET_FRIEND_ACTIVITIES_ERROR, payload: { error } });
    rejectCallback(action, error);
  }
}

const getComments = requestHandler('GET_COMMENTS', {
  send: async (sessionToken, { md5, friendUsername, timestamp }) => {
    // Without md5 nothing can be looked up, so this fails before a request goes out and ends in
    // GET_COMMENTS_ERROR.
    if (!md5) throw new Error('No photo is named');
    return Lumora.friendActivities.getComments(sessionToken, md5, friendUsername, timestamp);
  },
  succeeded: (comments, { payload }) => ({
    type: types.GET_COMMENTS_SUCCESS,
    payload: { comments, friendUsername: payload?.friendUsername },
  }),
  // The caller gets the comments themselves, while the store gets them together with the friend's
  // name.
  resolve: comments => comments,
  failed: error => ({ type: types.GET_COMMENTS_ERROR, payload: { error } }),
});

/** Shows what was sent just now; the friends go by user name or e-mail address. */
export function* readConversations(names: readonly string[]): SagaIterator {
  // Goes through the friends and not through the names, so a friend given by both user name and
  // address is read once, and a name that fits nobody puts nothing.
  const friends = yield* select((state: RootState) => state.friends.friends);
  for (const friend of friends) {
    if (names.includes(friend.username) || names.includes(friend.email ?? ''))
      yield* put({ type: types.GET_FRIEND_ACTIVITIES, payload: { friend, updateTimestamp: false } });
  }
}

const sendComment = requestHandler('SEND_PHOTO_COMMENT', {
  *send(sessionToken, { isReceived, md5, comment, friend, timestamp }) {
    // Ends a reading of the comments that is under way: its response would lack the new one.
    yield* put({ type: types.GET_COMMENTS });
    yield* call(
      Lumora.friendActivities.sendComment,
      sessionToken,
      isReceived,
      md5,
      comment,
      friend,
      timestamp,
    );
    // The token is handed on as the answer, because the step after it needs it for three more
    // calls.
    return sessionToken;
  },
  // The sender has its response by now: what fails from here on must not make it send the comment again.
  *after(sessionToken, { payload: { md5, friend, timestamp } }) {
    yield* readConversations([friend]);
    // Undefined has to stay undefined, since Number(undefined) would give NaN. A timestamp of '2'
    // becomes 2.
    const exchangedAt = timestamp === undefined ? undefined : Number(timestamp);
    const comments = yield* call(Lumora.friendActivities.getComments, sessionToken, md5, friend, exchangedAt);
    // Reads the comments directly and puts the success itself, so the store receives a list
    // fetched after the comment was sent.
    yield* put({ type: types.GET_COMMENTS_SUCCESS, payload: { comments, friendUsername: friend } });
    yield* call(Lumora.friends.updateSeenTimestamp, sessionToken, friend);
    yield* put({ type: types.UPDATE_SEEN_TIMESTAMP_SUCCESS });
  },
  failed: error => ({ type: types.SEND_PHOTO_COMMENT_ERROR, payload: { error } }),
});

const deletePhoto = requestHandler('DELETE_ACTIVITY_PHOTO', {
  send: (sessionToken, { s3Key, albumId, timestamp, friend }) =>
    Lumora.friendActivities.deletePhoto(sessionToken, { s3Key, albumId, timestamp, friend }),
  // The service's answer is not used; the key and timestamp of the request tell the store which
  // photo went.
  succeeded: (_answer, { payload: { s3Key, timestamp } }) => ({
    type: types.DELETE_ACTIVITY_PHOTO_SUCCESS,
    payload: { s3Key, timestamp },
  }),
  failed: error => ({ type: types.DELETE_ACTIVITY_PHOTO_ERROR, payload: { error } }),
  reject: formError,
});

const updateSeenTimestamp = requestHandler('UPDATE_SEEN_TIMESTAMP', {
  *send(sessionToken, { friend }) {
    yield* call(Lumora.friends.updateSeenTimestamp, sessionToken, friend.username ?? '');
    yield* put({ type: types.UPDATE_SEEN_TIMESTAMP_SUCCESS });
    // Comes after the update, so that the list read here can already reflect the new seen time.
    yield* reloadFriends(sessionToken);
  },
  failed: error => ({ type: types.UPDATE_SEEN_TIMESTAMP_ERROR, payload: { error } }),
});

const getFriendActivity = requestHandler('GET_FRIEND_ACTIVITY', {
  send: (sessionToken, { friend, isLastEntry }) =>
    Lumora.friends.getFriendActivity(sessionToken, friend, isLastEntry),
  succeeded: activities => ({ type: types.GET_FRIEND_ACTIVITY_SUCCESS, payload: { activities } }),
  resolve: activities => ({ activities }),
  failed: error => ({ type: types.GET_FRIEND_ACTIVITY_ERROR, payload: { error } }),
});

/**
 * Conversations are bound with every because readConversations may put several of these actions in
 * a row, one per friend; a binding that kept only the latest would lose the others.
 */
export const friendActivityBindings = [
  every('GET_FRIEND_ACTIVITIES', getFriendActivities),
  latest('GET_COMMENTS', getComments),
  queued('SEND_PHOTO_COMMENT', sendComment),
  latestPer(['s3Key'], 'DELETE_ACTIVITY_PHOTO', deletePhoto),
  latest('UPDATE_SEEN_TIMESTAMP', updateSeenTimestamp),
  latestPer(['friend'], 'GET_FRIEND_ACTIVITY', getFriendActivity),
];
