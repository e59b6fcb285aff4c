/*
 * Connects the user's Google, Facebook and Instagram accounts and ends those connections. Google
 * needs sagas of its own, because the phone and the service each hold a part of that connection
 * and the two can disagree; the others are plain request handlers. The Google sagas share one
 * pattern: read the session token, prepare the phone's part, change the connection, then report to
 * the state and to the caller. Signing in and out of Google also asks for the dynamic playlists
 * again.
 */
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { analytics } from '@/platform/analytics';
import { googleId, token } from '@/state/account/userSelectors';
import { latest } from '../binding';
import { errorRecord } from '../errorRecord';
import { requestHandler } from '../requestHandler';
import { rejectCallback, resolveCallback } from '../sagaCallbacks';

const reloadSyncedPlaylists = { type: types.GET_DYNAMIC_PLAYLISTS } as const;

/** Google's part of the phone is not ready at once after it was set up. */
function* prepareGoogle(forceConsentPrompt = false) {
  yield* call(Lumora.auth.initGoogleAuth, forceConsentPrompt);
  yield* delay(1000);
}

/** Ends a connection that the service lost or that belongs to another Google account. */
function* getGoogleToken(): SagaIterator {
  try {
    // Without a session the call still goes out, with an empty token; its failure ends in the
    // catch below.
    const sessionToken = (yield* select(token)) ?? '';
    const email = yield* select(googleId);
    const googleToken = yield* call(Lumora.auth.getGoogleToken, sessionToken);
    if (!googleToken.valid) {
      // Without any connection a sign-out could only end one that the user is just making.
      if (!email && !googleToken.googleId) return;
      // Goes through the bound handler logoutFromGoogle, which signs out with the session token,
      // reloads the playlists and reports its own failure.
      yield* put({ type: types.LOGOUT_FROM_GOOGLE });
    } else if (googleToken.googleId === email) {
      yield* put({ type: types.GET_GOOGLE_TOKEN_SUCCESS, payload: { googleToken } });
    } else {
      // The service holds a valid link, but to another account than the state: with "ann" in the
      // state and "bob" at the service, or with none in the state. The sign-out here gets no
      // session token, and the success action is put directly, so logoutFromGoogle does not run.
      yield* prepareGoogle();
      yield* call(Lumora.auth.logoutOnlyFromGoogle);
      yield* put({ type: types.LOGOUT_FROM_GOOGLE_SUCCESS });
    }
  } catch {
    yield* put({ type: types.GET_GOOGLE_TOKEN_ERROR });
  }
}

/**
 * The action is missing when reconnectGoogleAccount runs this as a step; then no caller waits for
 * an answer.
 */
export function* loginToGoogle(action?: ActionOf<'LOGIN_TO_GOOGLE'>): SagaIterator {
  try {
    const sessionToken = (yield* select(token)) ?? '';
    // Read before the sign-in, because the answer decides two things: whether Google must ask for
    // consent again, and whether the service needs a new code afterwards.
    const link = yield* call(Lumora.auth.getGoogleToken, sessionToken);
    yield* prepareGoogle(!link.valid);
    const userInfo = yield* call(Lumora.auth.loginToGoogle);
    yield* put({ type: types.SET_GOOGLE_INFO, payload: userInfo });
    yield* put(reloadSyncedPlaylists);
    const { email, serverAuthCode } = userInfo;
    const isLinked = link.valid && link.googleId === email;
    // The service gets the code only if there is one and the link is missing, invalid or for
    // another account. With a valid link for "ann" and a sign-in as "ann" nothing is sent; a
    // sign-in as "bob" replaces the link.
    if (serverAuthCode && !isLinked) {
      yield* call(Lumora.auth.updateServerGoogleToken, sessionToken, email, serverAuthCode);
    }
    analytics.logAction('login_to_google');
    resolveCallback(action, { userInfo });
  } catch (error) {
    yield* put({ type: types.GET_GOOGLE_TOKEN_ERROR, payload: errorRecord(error) });
    rejectCallback(action, errorRecord(error));
  }
}

function* logoutFromGoogle(action?: ActionOf<'LOGOUT_FROM_GOOGLE'>): SagaIterator {
  try {
    const sessionToken = (yield* select(token)) ?? '';
    yield* prepareGoogle();
    yield* call(Lumora.auth.logoutFromGoogle, sessionToken);
    yield* put({ type: types.LOGOUT_FROM_GOOGLE_SUCCESS });
    yield* put(reloadSyncedPlaylists);
    analytics.logAction('logout_from_google');
    resolveCallback(action);
  } catch (error) {
    // The playlists are asked for on this path as well, so a failed sign-out does not leave the
    // list as it was before the attempt.
    yield* put(reloadSyncedPlaylists);
    yield* put({ type: types.LOGOUT_FROM_GOOGLE_ERROR, payload: errorRecord(error) });
    rejectCallback(action, errorRecord(error));
  }
}

/** Both halves report their own failures, and the second runs whatever became of the first. */
export function* reconnectGoogleAccount(): SagaIterator {
  yield* logoutFromGoogle();
  yield* loginToGoogle();
  // The reload inside loginToGoogle goes out before the service has received the new code; this
  // one comes after it.
  yield* put(reloadSyncedPlaylists);
}

const loginToFacebook = requestHandler('LOGIN_TO_FACEBOOK', {
  send: () => Lumora.auth.loginToFacebook(),
  succeeded: userInfo => [
    { type: types.SET_FACEBOOK_INFO, payload: userInfo },
    { type: types.GET_FACEBOOK_ALBUMS },
  ],
  logged: 'login_to_facebook',
  resolve: userInfo => ({ userInfo }),
  failed: error => ({ type: types.GET_FACEBOOK_TOKEN_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

const logoutFromFacebook = requestHandler('LOGOUT_FROM_FACEBOOK', {
  send: () => Lumora.auth.logoutFromFacebook(),
  succeeded: () => ({ type: types.SET_FACEBOOK_INFO, payload: {} }),
  logged: 'logout_from_facebook',
  // The value is whatever the sign-out call returned, wrapped in the same shape as after a
  // sign-in.
  resolve: userInfo => ({ userInfo }),
  failed: error => ({ type: types.LOGOUT_FROM_FACEBOOK_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

const loginToInstagram = requestHandler('LOGIN_TO_INSTAGRAM', {
  // The session token is not needed here; the code comes from the action's payload.
  send: (_token, { authCode }) => Lumora.auth.loginToInstagram(authCode),
  succeeded: userInfo => [
    { type: types.SET_INSTAGRAM_INFO, payload: userInfo },
    { type: types.GET_INSTAGRAM_MEDIA_ITEMS },
  ],
  logged: 'login_to_instagram',
  resolve: userInfo => ({ userInfo }),
  failed: error => ({ type: types.GET_INSTAGRAM_TOKEN_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

const logoutFromInstagram = requestHandler('LOGOUT_FROM_INSTAGRAM', {
  send: () => Lumora.auth.logoutFromInstagram(),
  succeeded: () => ({ type: types.SET_INSTAGRAM_INFO }),
  logged: 'logout_from_instagram',
  // Keeps the key, so a caller can read userInfo after a sign-out just as after a sign-in.
  resolve: () => ({ userInfo: undefined }),
  failed: error => ({ type: types.LOGOUT_FROM_INSTAGRAM_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

export const photoAccountBindings = [
  latest('GET_GOOGLE_TOKEN', getGoogleToken),
  latest('LOGIN_TO_GOOGLE', loginToGoogle),
  latest('LOGOUT_FROM_GOOGLE', logoutFromGoogle),
  latest('RECONNECT_GOOGLE_ACCOUNT', reconnectGoogleAccount),
  latest('LOGIN_TO_FACEBOOK', loginToFacebook),
  latest('LOGOUT_FROM_FACEBOOK', logoutFromFacebook),
  latest('LOGIN_TO_INSTAGRAM', loginToInstagram),
  latest('LOGOUT_FROM_INSTAGRAM', logoutFromInstagram),
];
