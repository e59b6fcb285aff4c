/*
 * Holds the user's picture together with the progress of the requests that fetch, activate,
 * prepare or delete it. Those requests share one meta, so a new one clears the error of the last,
 * whichever kind that was.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { RequestMeta } from '@/core/records/requestMeta';

/** A state saved by an earlier version brings back the name alone. */
export interface AvatarState {
  username: string;
  /** Without a URL from the activation of a new picture until it is fetched. */
  source?: { uri?: string; activateResponse?: unknown };
  meta?: RequestMeta;
}

const initialState: AvatarState = {
  username: '',
  source: {},
  meta: { loading: false, error: '' },
};

export function avatar(state: AvatarState = initialState, action: Action): AvatarState {
  switch (action.type) {
    case types.SUBMIT_LOGIN_SUCCESS:
      return { ...state, username: action.payload.user.username };
    case types.GET_AVATAR:
    case types.ACTIVATE_AVATAR:
    case types.GET_AVATAR_UPLOADPOLICY:
    case types.DELETE_AVATAR:
      return { ...state, meta: { loading: true, error: '' } };
    case types.GET_AVATAR_ERROR:
    case types.ACTIVATE_AVATAR_ERROR:
    case types.GET_AVATAR_UPLOADPOLICY_ERROR:
    case types.DELETE_AVATAR_ERROR:
      return { ...state, meta: { loading: false, error: action.payload.error } };
    case types.GET_AVATAR_SUCCESS:
      // Replaces the whole source, which drops the activateResponse left by an activation.
      return { ...state, source: { uri: action.payload.url }, meta: { loading: false, error: '' } };
    case types.ACTIVATE_AVATAR_SUCCESS:
      // Leaves meta alone, so the loading mark set by ACTIVATE_AVATAR stays until a later action,
      // such as the fetch of the new picture, settles it.
      return { ...state, source: { activateResponse: action.payload.response } };
    case types.DELETE_AVATAR_SUCCESS:
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
