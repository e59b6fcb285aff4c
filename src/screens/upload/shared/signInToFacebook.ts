import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { saySignInEnded } from './saySignInEnded';

/** `openAlbums` also follows a sign-in that the user left; the screen of the albums then says so and closes. */
export function signInToFacebook(dispatch: Dispatch<Action>, openAlbums: () => void) {
  const reject = () => saySignInEnded('failed', dispatch);
  dispatch({ type: types.LOGIN_TO_FACEBOOK, payload: { resolve: openAlbums, reject } });
}
