import type { SagaIterator } from 'redux-saga';
import { call, cancelled, delay, put, select, spawn, take } from 'typed-redux-saga';
import { messageOf } from '@/api/failures';
import { tokenIdentifier } from '@/api/loginIdentity';
import { Lumora } from '@/api/lumora';
import type { Action, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { EVENT_LOGIN, EVENT_SIGNUP } from '@/core/commonConstants';
import { Failure, kindOf } from '@/core/failure';
import type { LoginIdentity } from '@/core/records/accountRecords';
import { Replaced } from '@/core/replaced';
import i18n from '@/i18n/i18n';
import { isRouteOpen } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { appData } from '@/platform/appData';
import { hasOneDayPassed, resetDayLatches } from '@/platform/dayLatch';
import { keyValueStore } from '@/platform/keyValueStore';
import { localNotifications } from '@/platform/localNotifications';
import { mediaPicker } from '@/platform/mediaPicker';
import { token, uploadItems } from '@/state/account/userSelectors';
import { latest, leading } from '../binding';
import { formError } from '../formError';
import { rejectCallback, resolveCallback } from '../sagaCallbacks';
import { UploaderFactory } from '../upload/uploaderFactory';

const TOO_MANY_ATTEMPTS = 'You are allowed a maximum 20reqs/5min request rate, please try again later';

/** The form shows the text; for "AccountLocked" it has a banner of its own. */
function signInError(failure: unknown): unknown {
  const { name, error } = (failure ?? {}) as { name?: string; error?: unknown };
  const reason = messageOf(error);
  if (name === 'SigninError') return i18n.t('users.invalidUsernameOrPassword');
  if (name === 'AccountIsLockedError' || reason === TOO_MANY_ATTEMPTS) return 'AccountLocked';
  // The form has to tell a lost response from a refusal.
  return failure instanceof Failure ? failure : (messageOf(failure) ?? reason);
}

/** What waits for somebody who has just signed up; the invitations answer the form. */
function* welcomeNewUser({ userProfileId }: LoginIdentity, { payload }: ActionOf<'SUBMIT_LOGIN'>) {
  const { resolve, reject } = payload;
  yield* put({ type: types.SET_HAS_UPGRADED_WHATS_NEW, payload: { userProfileId, seenWhatsNew: true } });
  yield* put({
    type: types.HIDE_ADDPHOTO_TUTORIAL_SUCCESS,
    payload: { userProfileId, seenHasAddPhoto: false },
  });
  yield* put({ type: types.GET_SHARED_PLAYLIST_INVITES, payload: { resolve, reject } });
  yield* put({ type: types.GET_FRIENDS_INVITES });
  yield* put({ type: types.GET_CONFIG, key: 'login', payload: { event: EVENT_SIGNUP } });
}

function* withArchiveStatus(user: LoginIdentity) {
  const { status } = yield* call(Lumora.auth.getAccountArchiveStatusLogin, user.token);
  return { ...user, archiveStatus: status };
}

export function* loginSaga(action: ActionOf<'SUBMIT_LOGIN'>): SagaIterator {
  const { password, newPassword, resolve, reject, ...rawRequest } = action.payload;
  const isNewUser = rawRequest.event === EVENT_SIGNUP;
  // Somebody has signed in while the registration was on its way: the account exists, the session stays theirs.
  if (isNewUser && (yield* select(token))) return rejectCallback(action, new Replaced());
  try {
    const identity = yield* call(Lumora.auth.login, { ...rawRequest, password });
    if (newPassword) {
      yield* call(Lumora.settings.changeUserSettings, identity.token, { data: { password: newPassword } });
    }
    const user = isNewUser ? identity : yield* withArchiveStatus(identity);
    // The screens that mount with the identity already read these.
    appData.isNewUser = isNewUser;
    if (isNewUser) appData.isShowWelcome = true;
    yield* put({ type: types.GET_SYSTEM_MESSAGE });
    yield* put({ type: types.SUBMIT_LOGIN_SUCCESS, payload: { user, rawRequest } });
    analytics.setUserId(user.userProfileId);
    if (!rawRequest.notificationKey) analytics.logAction('push_notif_key_empty');
    if (isNewUser) yield* welcomeNewUser(user, action);
    else resolveCallback(action, user);
    // The screens that open now read the profile, too; theirs must not take the place of this one, which has more to do.
    yield* put({ type: types.GET_USER_PROFILE_RESOLVER, payload: { event: EVENT_LOGIN } });
  } catch (failure) {
    rejectCallback(action, formError(signInError(failure)));
  } finally {
    // The end of an earlier session stops every handler; the form must not wait for ever.
    if (yield* cancelled()) rejectCallback(action, formError(undefined));
  }
}

/** A new token takes over the upload engine, whatever brought it. */
export function* onLoginSuccess({ payload }: ActionOf<'SUBMIT_LOGIN_SUCCESS'>): SagaIterator {
  try {
    // First of all: on a full phone the clean-up may fail.
    yield* call(Lumora.auth.storeAccessToken, payload.user.token);
    // A renewal comes at any time, perhaps while photos lie ready to be sent.
    if (payload.rawRequest) yield* call(mediaPicker.cleanupTempFiles);
    yield* put({ type: types.UPLOAD_CANCEL_ALL_QUEUE });
  } catch {
    // Nobody waits for this, and the next renewal does it again.
  }
}

export function* checkTokenSaga({ payload }: ActionOf<'CHECK_USER_TOKEN'>): SagaIterator {
  try {
    const user = yield* call(Lumora.auth.checkToken, payload.token);
    yield* put({ type: types.SUBMIT_LOGIN_SUCCESS, payload: { user } });
    analytics.setUserId(user.userProfileId);
    yield* put({ type: types.GET_USER_PROFILE });
  } catch {
    yield* put({ type: types.LOGOUT_SUCCESS });
  }
}

/** A new token cancels every upload and shuts out the pairing page, which has got the old one; both come first. */
function* oldTokenUnused() {
  while ((yield* select(uploadItems))?.length || isRouteOpen('FramePairingWebView')) yield* take('*');
}

export function* renewTokenSaga(): SagaIterator {
  try {
    yield* oldTokenUnused();
    const oldToken = (yield* select(token)) ?? '';
    const identifier = tokenIdentifier(oldToken);
    const isDue = yield* call(hasOneDayPassed, 'renew_token');
    analytics.logAction('renew_token');
    if (!isDue) return;
    const user = yield* withArchiveStatus(yield* call(Lumora.auth.renewToken, oldToken));
    analytics.logAction('renew_token_day_has_passed');
    yield* oldTokenUnused();
    yield* put({ type: types.SUBMIT_LOGIN_SUCCESS, payload: { user } });
    try {
      // Requests on their way still carry the old token.
      yield* delay(5000);
    } finally {
      // A sign-out ends the wait, and must not leave the old token valid.
      Lumora.auth.revokeToken({ token: oldToken, identifier }).catch(() => undefined);
    }
  } catch {
    // The old token stays in use; tomorrow is soon enough.
  }
}

const isBackOnline = (action: Action) =>
  (action.type === types.UPDATE_NETWORK_STATUS && action.payload) ||
  (action.type === types.UPDATE_HEARTBEAT_DISCONNECT && action.payload.connected);

/** A Wi-Fi network without internet never comes "back". */
const FIRST_PAUSE_MS = 30_000;
const LONGEST_PAUSE_MS = 900_000;

/** What the service has not answered it hears later; until then its pushes could still reach this phone. */
function* revokeSession(sessionToken: string, deviceId: string | undefined) {
  const session = { token: sessionToken, deviceId, identifier: tokenIdentifier(sessionToken) };
  // What the phone itself keeps may belong to somebody else by the second try.
  let revoke: typeof Lumora.auth.revokeToken = Lumora.auth.logout;
  for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(pause * 2, LONGEST_PAUSE_MS)) {
    try {
      yield* call(revoke, session);
      return;
    } catch (error) {
      const kind = kindOf(error);
      // Every request that is sent counts as being online, so only a phone that was not can wait for that.
      if (kind === 'unsent') yield* take(isBackOnline as never);
      else if (kind === 'lost') yield* delay(pause);
      else return void (yield* put({ type: types.LOGOUT_ERROR, payload: { error } }));
      revoke = Lumora.auth.revokeToken;
    }
  }
}

/** The phone is cleared at once; the service hears of it when it can, and its response changes nothing here. */
export function* logoutSaga(action: ActionOf<'LOGOUT'>): SagaIterator {
  const present = yield* select(token);
  const sessionToken = action.payload.token ?? present;
  if (sessionToken) yield* spawn(revokeSession, sessionToken, action.payload.deviceId);
  resolveCallback(action);
  // Somebody else may have signed in meanwhile. Ends this handler, too.
  if (sessionToken === present) yield* put({ type: types.LOGOUT_SUCCESS });
}

/** Runs after every LOGOUT_SUCCESS, whoever sent it: takes away what the device keeps outside the state. */
export function onLogout() {
  UploaderFactory.uploader?.abandon();
  Lumora.auth.clearAccessToken();
  void Lumora.auth.forgetPhotoAccounts();
  localNotifications.clearAll();
  void resetDayLatches();
  keyValueStore.setItem('@digitalSuccessionPopStatus', '').catch(() => undefined);
  // What is still being exported is theirs, too.
  void mediaPicker.cancel({});
  mediaPicker.cleanupTempFiles().catch(() => undefined);
}

export const authBindings = [
  latest('SUBMIT_LOGIN', loginSaga),
  latest('SUBMIT_LOGIN_SUCCESS', onLoginSuccess),
  latest('CHECK_USER_TOKEN', checkTokenSaga),
  latest('RENEW_TOKEN', renewTokenSaga),
  leading('LOGOUT', logoutSaga),
];
