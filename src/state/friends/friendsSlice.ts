/*
 * Keeps the list of friends, the invites and the state of their requests. Lists from the service
 * pass through onSortFriends, which removes duplicates, sorts and gives each friend a key, and
 * then through a comparison that keeps held records whose content is the same. Notifications,
 * uploads and edits change single friends in place of a new fetch. Where an action concerns
 * nobody, the state itself is returned, so that nothing seems to have changed.
 */
import type { Action, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Friend, FriendActivity, FriendEdit, FriendInvite } from '@/core/records/friendRecords';
import type { RequestMeta } from '@/core/records/requestMeta';
import { keepUnchangedList } from '../keepUnchanged';
import { updateItemInArray, updateMultipleItemInArray } from '../sliceHelpers';

export interface FriendsState {
  /** Accepted and asked ones, the latest exchange first. */
  friends: Friend[];
  invites: FriendInvite[];
  /**
   * The field success holds the invite that the last added friend led to.
   */
  meta: RequestMeta & { success?: unknown };
  /** The friend whose conversation a tapped notification asks for. */
  friend?: Partial<Friend>;
}

const settled: RequestMeta = { loading: false, error: '' };

const initialState: FriendsState = { friends: [], invites: [], meta: settled };

/** How the service writes the signed-in user's side of an exchange. */
const OWN_SIDE = ' ';

/**
 * Cuts the milliseconds off: 12:00:00.123 becomes 12:00:00.000.
 */
const thisSecond = () => Math.floor(Date.now() / 1000) * 1000;

/**
 * An exchange decides alone, even without a time; the time of the request counts only where there
 * is no exchange. A null time becomes undefined, because the defaults in newestFirst apply to
 * undefined only.
 */
const sortTime = ({ activity, requestTimestamp }: Friend) =>
  activity ? (activity.timestamp ?? undefined) : requestTimestamp || 0;

/** An exchange without a time counts as the newest. */
function newestFirst(a: Friend, b: Friend) {
  // The largest finite number, so that two exchanges without a time differ by 0; with Infinity the
  // difference would be NaN.
  const [timeA = Number.MAX_VALUE, timeB = Number.MAX_VALUE] = [sortTime(a), sortTime(b)];
  return timeB - timeA;
}

/**
 * The first record of a user name wins. Loading and error are reset, while other marks in meta,
 * such as uploading, survive. Sorting works on the new array, never on the list passed in.
 */
function onSortFriends(list: Friend[]): Friend[] {
  const seen = new Set<string>();
  return list
    .filter(({ username }) => !seen.has(username) && seen.add(username))
    .filter(({ status }) => status)
    .map(friend => ({ ...friend, key: friend.username, meta: { ...friend.meta, ...settled } }))
    .sort(newestFirst);
}

/**
 * An answer with invites only passes the held friends through again, so both kinds of answer end
 * in the same order and form.
 */
const processFriends = (state: FriendsState, friends: Friend[], invites: FriendInvite[]): FriendsState => ({
  ...state,
  friends: keepUnchangedList(state.friends, onSortFriends(friends), ({ username }) => username),
  invites: keepUnchangedList(
    state.invites,
    invites.map(invite => ({ ...invite, key: invite.requester, meta: settled })),
    ({ requester }) => requester,
  ),
  meta: { ...state.meta, ...settled },
});

/**
 * Builds on the last exchange and overwrites what the new items change; count comes last to
 * replace the old one, and the type person applies only if there was none. The sender is the key
 * that onSortFriends has set.
 */
const receivedItems = (friend: Friend, count: number): FriendActivity => ({
  ...friend.activity,
  timestamp: thisSecond(),
  mediaExchange: { type: 'person', ...friend.activity?.mediaExchange, count },
  connectionEvent: undefined,
  receiver: OWN_SIDE,
  receiverFullName: OWN_SIDE,
  senderFullName: friend.fullName,
  sender: friend.key,
});

/** Shows or clears the mark on a friend's avatar without waiting for the service. */
function updateAvatarBadgeRecv(
  state: FriendsState,
  { userFullName, keyToUpdate, count }: ActionOf<'NOTIFICATION_ITEM_RECEIVED'>['payload'],
): FriendsState {
  const changed = state.friends.map(friend => {
    // The notification names the friend by full name, not by user name, so this is the field to
    // compare.
    if (friend.fullName !== userFullName) return friend;
    return keyToUpdate === 'timestamp'
      ? { ...friend, activity: receivedItems(friend, Number.parseInt(String(count), 10)) }
      : { ...friend, [keyToUpdate]: thisSecond() };
  });
  // A new exchange time can move the friend to the top, so the list is sorted again.
  return { ...state, friends: onSortFriends(changed) };
}

function applyEdit(state: FriendsState, { lookupKey, friendName, playlistId }: Partial<FriendEdit>) {
  // Without a key there is nobody to edit.
  if (!lookupKey) return state;
  // A field that the edit leaves out keeps its value; -1 as playlist is a value and is written.
  const friends = updateItemInArray(state.friends, 'username', lookupKey, friend => ({
    ...friend,
    fullName: friendName ?? friend.fullName,
    playlistId: playlistId ?? friend.playlistId,
  }));
  return friends === state.friends ? state : { ...state, friends };
}

/**
 * The defaults come first, so a loading or error state the friend already has is kept.
 */
const withUploading = (friend: Friend, uploading: boolean): Friend => ({
  ...friend,
  meta: { ...settled, ...friend.meta, uploading },
});

export function friends(state: FriendsState = initialState, action: Action): FriendsState {
  switch (action.type) {
    case types.GET_FRIENDS:
    case types.GET_FRIENDS_INVITES:
    case types.ACCEPT_FRIEND_INVITE:
      return { ...state, meta: { ...state.meta, loading: true, error: '' } };
    case types.GET_FRIENDS_SUCCESS:
      return processFriends(state, action.payload.friends.friends, action.payload.friends.invites);
    case types.GET_FRIENDS_INVITES_SUCCESS:
      return processFriends(state, state.friends, action.payload.friends.invites);
    case types.GET_FRIENDS_ERROR:
    case types.GET_FRIENDS_INVITES_ERROR:
    case types.ACCEPT_FRIEND_INVITE_ERROR:
    case types.REJECT_FRIEND_INVITE_ERROR:
      return { ...state, meta: { ...state.meta, loading: false, error: action.payload.error } };
    case types.ACCEPT_FRIEND_INVITE_SUCCESS:
    case types.REJECT_FRIEND_INVITE_SUCCESS:
      return { ...state, meta: { ...state.meta, ...settled } };
    // The invite disappears as soon as the rejection is requested; the answer only changes meta.
    case types.REJECT_FRIEND_INVITE: {
      const { requester } = action.payload;
      return { ...state, invites: state.invites.filter(invite => invite.requester !== requester) };
    }
    case types.ADD_FRIEND_SUCCESS:
      return { ...state, meta: { ...state.meta, loading: false, success: action.payload.invite } };
    case types.UPDATE_FRIEND_SUCCESS:
    case types.UPDATE_FRIEND_INVITE_SUCCESS:
      return applyEdit(state, action.payload);
    case types.OPEN_FRIEND_ACTIVITY:
      return { ...state, friend: action.payload };

    case types.UPLOAD_STARTED: {
      // An upload without friends becomes an empty list and marks nobody.
      const usernames = action.payload.friends ?? [];
      return {
        ...state,
        friends: updateMultipleItemInArray(state.friends, 'username', usernames, friend =>
          withUploading(friend, true),
        ),
      };
    }
    // These actions are not asked which friends they concern: the end of an upload clears the mark
    // on all.
    case types.UPLOAD_SUCCESS:
    case types.UPLOAD_ITEMS_ERROR:
    case types.UPLOAD_ALL_CANCELLED:
      return { ...state, friends: state.friends.map(friend => withUploading(friend, false)) };
    case types.NOTIFICATION_ITEM_RECEIVED:
      return action.payload.userFullName ? updateAvatarBadgeRecv(state, action.payload) : state;
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
