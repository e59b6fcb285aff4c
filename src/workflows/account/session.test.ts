/*
 * Checks the life of a session: signing in and up, renewing the token, signing out, and reading
 * the configuration. Each test runs one saga through runHandler, with spies in place of the
 * service, and compares the actions it sent with the answers the form got. Time is faked, so
 * pauses of seconds or of a whole day are passed by advancing the clock. The small starters
 * signIn, renew and signOut build the action and the state that a test needs.
 */
import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import { connectionLost } from '@/core/failure';
import { navigationRef } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { appData } from '@/platform/appData';
import { hasOneDayPassed } from '@/platform/dayLatch';
import { mediaPicker } from '@/platform/mediaPicker';
import { runHandler } from '../testing/runHandler';
import { loginSaga, logoutSaga, onLoginSuccess, renewTokenSaga } from './authSagas';
import { getConfig } from './signUpSagas';

// The mock offers hasOneDayPassed alone. A test that runs onLogout would have to add
// resetDayLatches, which is undefined here.
jest.mock('@/platform/dayLatch', () => ({ hasOneDayPassed: jest.fn() }));
const isNewDay = jest.mocked(hasOneDayPassed);

/**
 * Puts the identifier as JSON into the middle of three parts, where tokenIdentifier finds it:
 * tokenOf('old') gives back 'old', which the expectations on revokeToken and logout rely on.
 */
const tokenOf = (identifier: string) => `e30.${btoa(JSON.stringify({ identifier }))}.x`;
const identity = { token: tokenOf('new'), username: 'ann', userProfileId: 7 };
const request = {
  username: 'ann',
  password: 'secret',
  deviceId: 'd',
  notificationKey: 'push',
  platform: 'android',
  model: 'm',
  version: '1',
};

const logAction = jest.spyOn(analytics, 'logAction');
const login = jest.spyOn(Lumora.auth, 'login');
const archiveStatus = jest.spyOn(Lumora.auth, 'getAccountArchiveStatusLogin');
const renewToken = jest.spyOn(Lumora.auth, 'renewToken');
const revokeToken = jest.spyOn(Lumora.auth, 'revokeToken');
const logout = jest.spyOn(Lumora.auth, 'logout');

// Sets the answers anew before each test, since several tests make these spies reject.
beforeEach(() => {
  jest.useFakeTimers();
  logAction.mockReturnValue(undefined);
  jest.spyOn(analytics, 'setUserId').mockReturnValue(undefined);
  login.mockResolvedValue(identity);
  archiveStatus.mockResolvedValue({ status: 'archived' });
  renewToken.mockResolvedValue(identity);
  revokeToken.mockResolvedValue(undefined);
  logout.mockResolvedValue(undefined);
});

const typesOf = (actions: { type: string }[]) => actions.map(({ type }) => type);

function signIn(more: object = {}) {
  const resolve = jest.fn();
  const reject = jest.fn();
  const payload = { ...request, ...more, resolve, reject };
  return { ...runHandler(loginSaga, { type: types.SUBMIT_LOGIN, payload }), resolve, reject };
}

test('a sign-in takes over the identity, answers the form and reads the profile', async () => {
  const { sent, task, resolve } = signIn();
  await task.toPromise();
  expect(typesOf(sent)).toEqual([
    types.GET_SYSTEM_MESSAGE,
    types.SUBMIT_LOGIN_SUCCESS,
    types.GET_USER_PROFILE_RESOLVER,
  ]);
  // The saga must pass on everything in the request but the password, which only the login call
  // may see.
  const { password, ...rawRequest } = request;
  expect(sent[1]).toMatchObject({
    payload: { user: { ...identity, archiveStatus: 'archived' }, rawRequest },
  });
  expect(resolve).toHaveBeenCalledWith({ ...identity, archiveStatus: 'archived' });
  expect(appData.isNewUser).toBe(false);
  expect(logAction).not.toHaveBeenCalled();
});

test('after a sign-up the invitations answer the form', async () => {
  // The empty key is there to trigger the log entry that is expected at the end.
  const { sent, task, resolve } = signIn({ event: 'signUp', notificationKey: '' });
  await task.toPromise();
  expect(typesOf(sent)).toEqual([
    types.GET_SYSTEM_MESSAGE,
    types.SUBMIT_LOGIN_SUCCESS,
    types.SET_HAS_UPGRADED_WHATS_NEW,
    types.HIDE_ADDPHOTO_TUTORIAL_SUCCESS,
    types.GET_SHARED_PLAYLIST_INVITES,
    types.GET_FRIENDS_INVITES,
    types.GET_CONFIG,
    types.GET_USER_PROFILE_RESOLVER,
  ]);
  // The form's callback travels with the fifth action, the one for the invitations. Nothing
  // handles that action here, so resolve stays uncalled.
  expect(sent[4]).toMatchObject({ payload: { resolve } });
  // toMatchObject tolerates extra keys, so this search through all sent actions is what proves
  // that the password stays out of them.
  expect(JSON.stringify(sent)).not.toContain('secret');
  expect(resolve).not.toHaveBeenCalled();
  expect(archiveStatus).not.toHaveBeenCalled();
  expect(appData).toMatchObject({ isNewUser: true, isShowWelcome: true });
  expect(logAction).toHaveBeenCalledWith('push_notif_key_empty');
});

/**
 * Must match the constant in authSagas letter for letter, because signInError compares the whole
 * text.
 */
const tooMany = 'You are allowed a maximum 20reqs/5min request rate, please try again later';

// The rows follow the order of the checks in signInError: the name first, then the inner message
// about too many attempts, then the outer message, and the inner one only if there is no outer
// one. A failure without any text gives undefined.
test.each([
  [{ name: 'SigninError', message: 'no' }, expect.stringContaining('password')],
  [{ name: 'AccountIsLockedError', message: 'no' }, 'AccountLocked'],
  [{ message: 'no', error: { message: tooMany } }, 'AccountLocked'],
  [new Error('No network'), 'No network'],
  [{ error: { message: 'inner' } }, 'inner'],
  [undefined, undefined],
])('a refused sign-in %j', async (failure, text) => {
  login.mockRejectedValue(failure);
  const { sent, task, reject } = signIn();
  await task.toPromise();
  // The login call fails before the first put, so the state learns nothing of the attempt.
  expect(sent).toEqual([]);
  expect(reject.mock.calls[0][0].errors).toEqual({ _error: text });
});

// Only rawRequest tells a sign-in from a renewal. Both stubs write into one list, so the
// comparison also checks that the token is stored before the clean-up.
test.each([
  ['a sign-in clears away the files of earlier exports', { rawRequest: request }, [identity.token, 'clean']],
  ['a renewal leaves photos that lie ready to be sent', {}, [identity.token]],
])('%s', async (_name, origin, expected) => {
  const steps: string[] = [];
  jest.spyOn(mediaPicker, 'cleanupTempFiles').mockImplementation(async () => void steps.push('clean'));
  jest.spyOn(Lumora.auth, 'storeAccessToken').mockImplementation(token => void steps.push(token));
  const { sent, task } = runHandler(onLoginSuccess, {
    type: types.SUBMIT_LOGIN_SUCCESS,
    payload: { user: identity, ...origin },
  });
  await task.toPromise();
  expect(steps).toEqual(expected);
  expect(typesOf(sent)).toEqual([types.UPLOAD_CANCEL_ALL_QUEUE]);
});

/**
 * The saga takes no action. By default the upload slice is empty, so nothing holds the renewal
 * back.
 */
const renew = (upload = {}) =>
  runHandler(renewTokenSaga, undefined as never, { user: { token: tokenOf('old') }, upload });

test('the token is renewed once a day, and the old one ends five seconds later', async () => {
  // One answer for each of the two runs below: due, then not due.
  isNewDay.mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  const { sent } = renew();
  // One millisecond short of the saga's 5000; the single step further down completes it.
  await jest.advanceTimersByTimeAsync(4999);
  expect(sent).toEqual([
    {
      type: types.SUBMIT_LOGIN_SUCCESS,
      payload: { user: { ...identity, archiveStatus: 'archived' } },
    },
  ]);
  expect(revokeToken).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(revokeToken).toHaveBeenCalledWith({ token: tokenOf('old'), identifier: 'old' });
  // The new session goes on, so the old token is ended by revokeToken and not by the sign-out
  // call.
  expect(logout).not.toHaveBeenCalled();

  // The second run stops at the day check, so the count of renewals stays at 1.
  renew();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(renewToken).toHaveBeenCalledTimes(1);
});

test('a renewal waits while a frame is being paired with the old token', async () => {
  isNewDay.mockResolvedValue(true);
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const openRoutes = jest.spyOn(navigationRef, 'getRootState');
  // The route lies one level below Home, so isRouteOpen has to look into nested routes to find it.
  const open = (name: string) => ({ routes: [{ name: 'Home', state: { routes: [{ name }] } }] }) as never;
  openRoutes.mockReturnValue(open('FramePairingWebView'));
  const { sent, dispatch } = renew();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(renewToken).not.toHaveBeenCalled();
  openRoutes.mockReturnValue(open('PersonalizeFrame'));
  // Closing the page does not wake the saga by itself: it looks again only when an action arrives.
  // Any action would do.
  dispatch({ type: types.GET_FRAMES });
  await jest.advanceTimersByTimeAsync(100);
  expect(typesOf(sent)).toContain(types.SUBMIT_LOGIN_SUCCESS);
});

test('a renewal waits for the uploads that it would cancel', async () => {
  isNewDay.mockResolvedValue(true);
  const { sent, dispatch, getState } = renew({ items: [{ fullFilePath: 'a' }] });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(renewToken).not.toHaveBeenCalled();
  // This action both empties the list and wakes the waiting saga; the next line makes sure that
  // the reducer really emptied it.
  dispatch({ type: types.UPLOAD_ALL_CANCELLED });
  expect(getState().upload.items ?? []).toHaveLength(0);
  await jest.advanceTimersByTimeAsync(100);
  expect(typesOf(sent)).toContain(types.SUBMIT_LOGIN_SUCCESS);
});

/**
 * The action always carries the token 'mine'; current is the token in the state. If they differ,
 * somebody else has signed in.
 */
function signOut(current = 'mine') {
  const resolve = jest.fn();
  const reject = jest.fn();
  const payload = { token: tokenOf('mine'), deviceId: 'd', resolve, reject };
  const slices = { user: { token: tokenOf(current) } };
  return { ...runHandler(logoutSaga, { type: types.LOGOUT, payload }, slices), resolve, reject };
}

// The first response never settles, so no later action may follow. The second rejects with a plain
// string, which counts neither as unsent nor as lost and is therefore reported instead of tried
// again.
test.each([
  ['is slow', () => new Promise<void>(() => {}), []],
  ['refuses', () => Promise.reject('no'), [types.LOGOUT_ERROR]],
])('a sign-out ends the session here at once although the service %s', async (_name, response, later) => {
  logout.mockImplementation(response);
  const { sent, resolve } = signOut();
  // Checked before any time passes: the request has to be on its way and the session ended at
  // once.
  expect(logout).toHaveBeenCalledWith({ token: tokenOf('mine'), deviceId: 'd', identifier: 'mine' });
  expect(typesOf(sent)).toEqual([types.LOGOUT_SUCCESS]);
  await jest.advanceTimersByTimeAsync(2000);
  expect(typesOf(sent)).toEqual([types.LOGOUT_SUCCESS, ...later]);
  expect(resolve).toHaveBeenCalledTimes(1);
});

test('a sign-out without a response reaches the service later, in a Wi-Fi network without internet, too', async () => {
  logout.mockRejectedValue(connectionLost());
  // Forgets earlier calls but keeps the default answer, so after one more lost response the next
  // try succeeds.
  revokeToken.mockClear().mockRejectedValueOnce(connectionLost());
  const { sent, dispatch } = signOut();
  await jest.advanceTimersByTimeAsync(1000);
  // Every request says so.
  dispatch({ type: types.UPDATE_NETWORK_STATUS, payload: true });
  await jest.advanceTimersByTimeAsync(1000);
  // Only 2 of the 30 seconds of the first pause are over, and the network action must not cut it
  // short, because the response was lost and the request not merely unsent.
  expect(revokeToken).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(3_600_000);
  // The tries come after 30 seconds and another 60: the first is lost, the second succeeds and
  // ends the loop, so the rest of the hour adds none.
  expect(revokeToken).toHaveBeenCalledTimes(2);
  expect(typesOf(sent)).not.toContain(types.LOGOUT_ERROR);
});

test('a sign-out that was lost for a day reaches the service within a quarter of an hour', async () => {
  logout.mockRejectedValue(connectionLost());
  revokeToken.mockRejectedValue(connectionLost());
  signOut();
  // By now the pause has long stopped growing: 30, 60, 120, 240 and 480 seconds, then 900 each
  // time instead of 960.
  await jest.advanceTimersByTimeAsync(86_400_000);
  // Drops the calls of the whole day, so the count below covers just the last quarter of an hour.
  // One call proves both that a try falls into it and that success ends the loop.
  revokeToken.mockReset().mockResolvedValue(undefined);
  await jest.advanceTimersByTimeAsync(900_000);
  expect(revokeToken).toHaveBeenCalledTimes(1);
});

test('a sign-out right after a renewal ends the older token, too', async () => {
  isNewDay.mockResolvedValue(true);
  const { dispatch } = renew();
  // Inside the five seconds in which the old token is still kept valid.
  await jest.advanceTimersByTimeAsync(1000);
  dispatch({ type: types.LOGOUT_SUCCESS });
  // No time passes after the sign-out, so the call can only come from the finally block that ends
  // the wait.
  expect(revokeToken).toHaveBeenCalledWith({ token: tokenOf('old'), identifier: 'old' });
});

test('a late sign-out leaves whoever signed in meanwhile alone', async () => {
  // The state holds another token than the action, so LOGOUT_SUCCESS must not be sent; it would
  // sign out the next person.
  const { sent } = signOut('next person');
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent).toEqual([]);
});

test('a sign-in that the end of another session stops is answered', () => {
  const { task, reject } = signIn();
  // Cancelled while the login call is still open, so neither the normal path nor the catch has
  // answered, and the finally block must do it.
  task.cancel();
  expect(reject).toHaveBeenCalledTimes(1);
});

// The fifth attempt is the last: after four failures it still succeeds, after five the error is
// reported.
test.each([
  [4, [types.ACCEPT_TNC_LICENSE, types.GET_CONFIG_SUCCESS]],
  [5, [types.GET_CONFIG_ERROR]],
])('the configuration after %i failures', async (failures, expected) => {
  const read = jest.spyOn(Lumora.auth, 'getConfig').mockResolvedValue({ latest_tnc_version: 3 });
  // These rejections are used up first, one per call; only then does the answer set above apply.
  for (let count = 0; count < failures; count += 1) read.mockRejectedValueOnce('no');
  const { sent } = runHandler(getConfig, { type: types.GET_CONFIG, payload: { event: 'signUp' } });
  // Long enough for all the attempts and the pauses between them.
  await jest.advanceTimersByTimeAsync(12_000);
  expect(typesOf(sent)).toEqual(expected);
});
