import type { Dispatch } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { signInEnded } from './signInEnded';

/** `openAlbums` also follows a sign-in that the user left; the screen of the albums then says so and closes. */
export function signInToFacebook(dispatch: Dispatch<Action>, openAlbums: () => void) {
  const reject = () => dispatch(signInEnded('failed'));
  dispatch({ type: types.LOGIN_TO_FACEBOOK, payload: { resolve: openAlbums, reject } });
}
