import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { AddFriendDraft } from '@/core/payloads/friendsPayloads';

export type AddFriendState = AddFriendDraft;

const initialState: AddFriendState = {
  friendName: '',
  lookupKey: '',
  playlistId: -1,
  hasError: '',
  isNewPlaylist: 0,
  popCount: 2,
};

/** Each step writes the record afresh: a field that it does not name is gone. */
export function addFriend(state: AddFriendState = initialState, action: Action): AddFriendState {
  const { friendName, lookupKey, playlistId, hasError, isNewPlaylist } = state;
  switch (action.type) {
    case types.UPDATE_ADD_FRIEND:
      return action.payload;
    case types.RESET_ADD_FRIEND_ERROR:
      return { friendName, lookupKey, playlistId, isNewPlaylist, hasError: action.payload.hasError };
    case types.RESET_ADD_FRIEND_PLAYLIST:
      return { friendName, lookupKey, playlistId, hasError, isNewPlaylist: action.payload.isNewPlaylist };
    case types.SUBMIT_LOGIN_SUCCESS:
      // The daily renewal of the session may come in the middle of the form.
      return action.payload.rawRequest ? { friendName, lookupKey, playlistId: -1 } : state;
    case types.DEFAULT_ADD_FRIEND:
    case types.UPDATE_FRIEND_SUCCESS:
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
