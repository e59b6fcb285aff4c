/*
 * Carries out what a user does with friends: reading the list, answering, sending and changing
 * invitations, removing a friend and sending photos. The requests are described to requestHandler
 * as functions that send, report success or failure and choose what the caller's callback
 * receives; removing a friend is a saga of its own, because one particular refusal still resolves
 * the caller. Refusals of edits become a toast and an error kept in the store. Sending photos
 * depends on an order of calls: findMissingPhotos before the request, noteArrival after it, since
 * both work on the same record of earlier tries.
 */
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select } from 'typed-redux-saga';
import { messageOf } from '@/api/failures';
import { Lumora } from '@/api/lumora';
import type { Action, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { ERROR_INVALID } from '@/core/commonConstants';
import type { Friend, FriendEdit } from '@/core/records/friendRecords';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { token, username } from '@/state/account/userSelectors';
import type { RootState } from '@/state/rootState';
import { latest, latestPer } from '../binding';
import { formError } from '../formError';
import { requestHandler } from '../requestHandler';
import { rejectCallback, resolveCallback } from '../sagaCallbacks';
import { refresh, unlessDone } from '../unlessDone';
import { readConversations } from './friendActivitySagas';
import { findMissingPhotos, noteArrival } from './missingPhotos';

/**
 * Used as reject, it hands the caller undefined in place of the error; the message has gone into
 * the toast and the store by then.
 */
const nothing = () => undefined;
/**
 * A friend can be known by user name or by address, so a search has to look at both.
 */
const namesOf = ({ username, email }: Friend) => [username, email];

/** Several screens ask for the friends at once; only the last one within this time changes the list. */
const SETTLING_TIME = 1000;

/** Fragments of the service's refusals, in the order in which they are looked for. */
const refusals = [
  ['add yourself', 'friends.errorSelfInvite'],
  ['sent a request already', 'friends.errorAlreadySent'],
  ['already friends', 'friends.errorAlreadyFriends'],
  ['cannot send more', 'friends.errorMaxInvite'],
  ['Lumora Frame owners', 'friends.errorNonFrameOwnerRequest'],
  ['Username not found', 'friends.userNameNotFound'],
] as const;

/**
 * The first fragment found decides, and case matters. A message with both 'already friends' and
 * 'add yourself' gives the self-invite text, because that fragment stands first in the list; a
 * message without a known fragment is returned as it came.
 */
function refusalText(message: string) {
  const known = refusals.find(([fragment]) => message.includes(fragment));
  return known ? i18n.t(known[1]) : message;
}

/** A refusal without words shows nothing. */
const errorToast = (text: string): Action[] =>
  text ? [{ type: types.SHOW_TOAST_ERROR, payload: { text, icon: ERROR_INVALID } }] : [];

/**
 * Despite the name of its type, the action carries a message: hasError holds the text and not a
 * boolean.
 */
const keepError = (hasError: string): Action => ({
  type: types.RESET_ADD_FRIEND_ERROR,
  payload: { hasError },
});

/**
 * The toast shows the service's own words, without the lookup in refusals that ADD_FRIEND makes.
 * An error without a message gives no toast, only the action that keeps the error.
 */
function editFailed(error: unknown): Action[] {
  const message = messageOf(error) ?? '';
  return [...errorToast(message), keepError(message)];
}

/** The service is told the signed-in user's own name, whatever the request carried. */
const ownRequest = ({ lookupKey, playlistId, friendName }: FriendEdit, state: RootState) => ({
  username: username(state) ?? '',
  lookupKey,
  playlistId,
  friendName,
});

/**
 * Copies three fields by name, so that the callbacks and whatever else the request's payload
 * carries stay out of the success action.
 */
const editOf = ({ payload: { lookupKey, playlistId, friendName } }: { payload: FriendEdit }): FriendEdit => ({
  lookupKey,
  playlistId,
  friendName,
});

const getFriends = requestHandler('GET_FRIENDS', {
  *send(sessionToken) {
    const friends = yield* call(Lumora.friends.getFriends, sessionToken);
    // The wait follows the answer and is part of sending, so the list is put in the store no
    // earlier than 1000 ms after it arrived. A newer GET_FRIENDS can still take over during that
    // time.
    yield* delay(SETTLING_TIME);
    return friends;
  },
  succeeded: friends => ({ type: types.GET_FRIENDS_SUCCESS, payload: { friends } }),
  failed: error => ({ type: types.GET_FRIENDS_ERROR, payload: { error } }),
});

const getFriendsInvites = requestHandler('GET_FRIENDS_INVITES', {
  send: sessionToken => Lumora.friends.getFriendsInvites(sessionToken),
  // The answer about invitations travels under the key friends here, which whoever handles the
  // action has to expect.
  succeeded: friends => ({ type: types.GET_FRIENDS_INVITES_SUCCESS, payload: { friends } }),
  failed: error => ({ type: types.GET_FRIENDS_INVITES_ERROR, payload: { error } }),
});

const acceptFriendInvite = requestHandler('ACCEPT_FRIEND_INVITE', {
  *send(sessionToken, { requester, username: ownName, playlistId }) {
    // The second argument tells whether the acceptance took effect after all: the friends must
    // hold an entry with the requester's user name and the status 'success'. An entry with another
    // status does not count.
    yield* call(() =>
      unlessDone(Lumora.friends.acceptFriendInvite(sessionToken, requester, ownName, playlistId), async () =>
        (await Lumora.friends.getFriends(sessionToken)).friends.some(
          ({ username: name, status }) => name === requester && status === 'success',
        ),
      ),
    );
    yield* put({ type: types.ACCEPT_FRIEND_INVITE_SUCCESS });
    // Acceptance is reported before this reading. The list is put directly and not by way of
    // GET_FRIENDS, so it does not wait for SETTLING_TIME.
    yield* refresh(function* read() {
      const friends = yield* call(Lumora.friends.getFriends, sessionToken);
      yield* put({ type: types.GET_FRIENDS_SUCCESS, payload: { friends } });
    });
  },
  logged: 'accept_friend_request',
  failed: error => ({ type: types.ACCEPT_FRIEND_INVITE_ERROR, payload: { error } }),
});

const rejectFriendInvite = requestHandler('REJECT_FRIEND_INVITE', {
  send: (sessionToken, invite) =>
    unlessDone(Lumora.friends.rejectFriendInvite(sessionToken, invite), async () => {
      // A request of one's own stands among the friends, under the address that it went to.
      const { friends, invites } = await Lumora.friends.getFriends(sessionToken);
      // Names from both lists count as open. If one's own request to a@x still stands among the
      // friends with that email, the rejection has not taken effect, although invites no longer
      // names it.
      const open = [...invites.map(({ requester }) => requester), ...friends.flatMap(namesOf)];
      return !open.includes(invite.requester);
    }),
  succeeded: () => ({ type: types.REJECT_FRIEND_INVITE_SUCCESS, payload: {} }),
  logged: 'delete_friend_request',
  // Takes the place of a reading that began before the answer, which would bring the request back.
  *after() {
    yield* put({ type: types.GET_FRIENDS });
  },
  failed: error => ({ type: types.REJECT_FRIEND_INVITE_ERROR, payload: { error } }),
  reject: formError,
});

const addFriendSaga = requestHandler('ADD_FRIEND', {
  *send(sessionToken, payload, state) {
    // Two playlists may be in play: ownRequest sends the payload's playlistId with the invitation,
    // while selectedPlaylistId, renamed here, is used only to read the sharable friends below.
    const { allowSuccessToast = true, selectedPlaylistId: playlistId } = payload;
    const invite = yield* call(Lumora.friends.addFriendRequest, sessionToken, ownRequest(payload, state));
    if (allowSuccessToast) {
      const text = i18n.t('friends.sendFriendRequestSuccess');
      yield* put({ type: types.SHOW_TOAST, payload: { text } });
    }
    yield* put({ type: types.ADD_FRIEND_SUCCESS, payload: { invite } });
    // The mere presence of isSharedPlaylist counts, so a value of false still leads to the
    // reading. It is skipped when the service returned no invite, or when the selected playlist is
    // undefined or -1.
    if (!invite || !('isSharedPlaylist' in payload) || playlistId === undefined || playlistId === -1) return;
    const { friends } = yield* call(Lumora.sharedPlaylists.getSharableFriends, sessionToken, playlistId);
    yield* put({
      type: types.GET_SHARABLE_FRIENDS_SUCCESS,
      payload: { sharableFriends: friends, playlistId },
    });
  },
  logged: 'send_friend_request',
  failed: error => {
    const message = messageOf(error) ?? '';
    // The user reads the translated text, but the store keeps the service's original message.
    return [...errorToast(refusalText(message)), keepError(message)];
  },
  reject: nothing,
});

/** Changes a request that the friend has not answered yet. */
const updateFriendInvite = requestHandler('UPDATE_FRIEND_INVITE', {
  send: (sessionToken, payload, state) =>
    Lumora.friends.updateFriendRequest(sessionToken, ownRequest(payload, state)),
  // The store is updated from the values that were requested, not from the service's answer.
  succeeded: (_answer, action) => ({ type: types.UPDATE_FRIEND_INVITE_SUCCESS, payload: editOf(action) }),
  failed: editFailed,
  reject: nothing,
});

const updateFriend = requestHandler('UPDATE_FRIEND', {
  send: (sessionToken, payload, state) =>
    Lumora.friends.updateFriend(sessionToken, ownRequest(payload, state)),
  succeeded: (_answer, action) => ({ type: types.UPDATE_FRIEND_SUCCESS, payload: editOf(action) }),
  failed: editFailed,
  reject: nothing,
});

function* removeFriend(action: ActionOf<'REMOVE_FRIEND'>): SagaIterator {
  try {
    const { lookupKey } = action.payload;
    yield* call(Lumora.friends.removeFriendRequest, (yield* select(token)) ?? '', { lookupKey });
    // Removal reports success with the type that updating a friend uses, told apart only by its
    // empty payload.
    yield* put({ type: types.UPDATE_FRIEND_SUCCESS, payload: {} });
    resolveCallback(action);
    analytics.logAction('delete_friend');
  } catch (error) {
    // An error without a message becomes an empty text, for which errorToast returns no action, so
    // the loop below puts nothing.
    const message = messageOf(error) ?? '';
    for (const toast of errorToast(message)) yield* put(toast);
    // Someone else removed the friendship first: for the caller it is done.
    if (message === 'The contact does not exist') resolveCallback(action);
    yield* put(keepError(message));
    rejectCallback(action);
  }
}

const sendPhotos = requestHandler('SEND_PHOTO_TO_FRIENDS', {
  *send(sessionToken, request, state) {
    // Has to run before the sending: it records this try and leaves out photos that an earlier try
    // is found to have delivered.
    const photoIds = yield* call(findMissingPhotos, sessionToken, request, state);
    const { friends } = request;
    // With nothing left to send the request is skipped, and the action still counts as a success.
    if (photoIds.length > 0) yield* call(Lumora.friends.sendPhotos, sessionToken, { friends, photoIds });
    // Reached only if nothing above threw. After a failure the record stays, which is what makes
    // the next try look for photos that arrived regardless.
    noteArrival(request);
  },
  succeeded: () => ({ type: types.SEND_PHOTO_TO_FRIENDS_SUCCESS, payload: {} }),
  // Reads the conversations again, so that the photos just sent show up for receivers who are
  // among the friends in the store.
  after: (_answer, { payload: { friends } }) => readConversations(friends),
  failed: error => {
    const hasError = messageOf(error) ?? '';
    return [...errorToast(hasError), { type: types.SEND_PHOTO_TO_FRIENDS_ERROR, payload: { hasError } }];
  },
  reject: formError,
});

/**
 * Answers to invitations are told apart by requester, removals by lookupKey, and photo sendings by
 * receivers and photos together. The remaining types name no field.
 */
export const friendBindings = [
  latest('GET_FRIENDS', getFriends),
  latest('GET_FRIENDS_INVITES', getFriendsInvites),
  latestPer(['requester'], 'ACCEPT_FRIEND_INVITE', acceptFriendInvite),
  latestPer(['requester'], 'REJECT_FRIEND_INVITE', rejectFriendInvite),
  latest('ADD_FRIEND', addFriendSaga),
  latest('UPDATE_FRIEND_INVITE', updateFriendInvite),
  latest('UPDATE_FRIEND', updateFriend),
  latestPer(['lookupKey'], 'REMOVE_FRIEND', removeFriend),
  latestPer(['friends', 'photoIds'], 'SEND_PHOTO_TO_FRIENDS', sendPhotos),
];
