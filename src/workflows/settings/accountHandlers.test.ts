/*
 * Drives the account, settings, onboarding, succession and toast sagas over the real reducer, with
 * API methods replaced by canned answers. `respond` logs the requests and has to come before
 * `run`, which starts the handler, lets fake time pass and returns the actions, the state and the
 * two callbacks. The large table compares requests, actions and callbacks in full, one handler per
 * row. The tests after it cover what a row cannot express, such as the state left behind or a
 * session that changes midway.
 */
import type { SagaIterator } from 'redux-saga';
import { Lumora } from '@/api/lumora';
import * as types from '@/core/actionTypes';
import type { LoginIdentity } from '@/core/records/accountRecords';
import { reminderEntry } from '@/core/settings/reminderSchedule';
import { ToasterService } from '@/core/toasterService';
import i18n from '@/i18n/i18n';
import { analytics } from '@/platform/analytics';
import { deviceInfo } from '@/platform/deviceInfo';
import { permissions } from '@/platform/permissions';
import * as auth from '../account/authSagas';
import * as avatar from '../account/avatarSagas';
import * as google from '../account/photoAccountSagas';
import * as signUp from '../account/signUpSagas';
import * as user from '../account/userSagas';
import * as toasts from '../notifications/toastSagas';
import * as onboarding from '../onboarding/onboardingSagas';
import { runHandler } from '../testing/runHandler';
import * as succession from './digitalSuccessionSagas';
import * as settings from './settingsSagas';

type Handler = (action: never) => SagaIterator;
type Api = Record<string, Record<string, (...args: never[]) => unknown>>;

/** Puts responses in the place of requests; an Error or a refusal rejects. */
function respond(responses: Record<string, unknown>) {
  // One log for all mocked methods, in the order of the calls; it is returned while still empty
  // and fills as the handler runs.
  const asked: unknown[][] = [];
  for (const [path, value] of Object.entries(responses)) {
    const [member = '', method = ''] = path.split('.');
    // A path such as 'auth.checkToken' splits into the API member and its method. `spyOn` throws
    // when the method does not exist, so a misspelt path fails the test instead of passing
    // unnoticed.
    jest.spyOn((Lumora as unknown as Api)[member] ?? {}, method).mockImplementation((...args) => {
      asked.push([path, ...args]);
      // The promise is made inside the call, so a rejection that is mocked but not requested
      // leaves no unhandled promise. Only an `Error` instance rejects; `true` or `undefined`
      // resolves.
      return value instanceof Error ? Promise.reject(value) : Promise.resolve(value);
    });
  }
  return asked;
}

async function run(handler: Handler, payload?: unknown, slices = {}) {
  const resolve = jest.fn();
  const reject = jest.fn();
  // An array payload has to stay an array, which a spread would undo, so the callbacks are also
  // put on the action itself. `updateBeneficiaries` gets its list that way and still has to answer
  // `resolve`. Any other payload, `undefined` included, becomes an object that carries both.
  const action = {
    type: 'request',
    payload: Array.isArray(payload) ? payload : { ...(payload as object), resolve, reject },
    resolve,
    reject,
  };
  const started = runHandler(handler, action as never, { user: { token: 'T', username: 'ann' }, ...slices });
  // The task is not awaited: two seconds of fake time let delays of that length and pending
  // promises finish, and a handler that waits longer cannot hang the test.
  await jest.advanceTimersByTimeAsync(2000);
  // This is a snapshot: actions dispatched later show up in `getState()` but not in this list.
  const sent = started.sent.map(({ type, payload: carried }) =>
    carried === undefined ? [type] : [type, carried],
  );
  return { ...started, sent, resolve, reject };
}

beforeEach(() => {
  jest.useFakeTimers();
  i18n.locale = 'en';
  for (const method of ['logEvent', 'logAction', 'setUserId', 'firebaseProps'] as const) {
    jest.spyOn(analytics, method).mockReturnValue(undefined);
  }
  jest.spyOn(deviceInfo, 'fontScale').mockResolvedValue(1);
  jest.spyOn(deviceInfo, 'uniqueId').mockResolvedValue('device');
  jest.spyOn(permissions, 'checkNotifications').mockResolvedValue('granted');
});

const failure = new Error('no');
const record = { error: failure, errorMessage: 'no' };
/**
 * A flag without a value counts as true, while `false` and 0 are values of their own and have to
 * survive. Laid over the stored `{ old: 1, a: false }` they give `merged`: `old` stays, `a` turns
 * true, `b` and `c` are added.
 */
const flags = [{ name: 'a' }, { name: 'b', value: false }, { name: 'c', value: 0 }];
const merged = { old: 1, a: true, b: false, c: 0 };
/**
 * Closed tips are kept by username. The request that closes the frame tip has to carry
 * `assignPlaylist: true` from here along with the new `frameShare: true`.
 */
const tips = { sharedFrame: { initialized: {}, assignPlaylist: { ann: true } } };

// The columns are name, handler, payload, mocked responses, expected requests, expected actions
// and the answer to the caller: an empty list for none, ['resolve'] for a call without arguments,
// ['resolve', 'ok'] for one with a value. A response may be listed although its request must not
// happen: `setMobileOnboarding` is mocked where reading the flags fails, and its absence from the
// requests proves that nothing was written. In the withdrawal rows the cancellation comes before
// the removal, so the transfer details are emptied even if the removal fails.
test.each<[string, Handler, unknown, Record<string, unknown>, unknown[][], unknown[][], unknown[]]>([
  [
    'a taken address',
    signUp.checkEmailAvailability,
    { email: 'e' },
    { 'auth.checkEmailIsUsed': true },
    [['auth.checkEmailIsUsed', 'e']],
    [],
    ['reject'],
  ],
  [
    'an address that could not be checked',
    signUp.checkEmailAvailability,
    { email: 'e' },
    { 'auth.checkEmailIsUsed': failure },
    [['auth.checkEmailIsUsed', 'e']],
    [],
    ['resolve'],
  ],
  [
    'an archived account comes back',
    signUp.unarchiveAccount,
    {},
    { 'auth.unarchiveAccount': 'ok' },
    [['auth.unarchiveAccount', 'T']],
    [
      [types.SET_MOBILE_ONBOARDING, [{ name: 'recentlyUnarchived', value: true }]],
      [types.UNARCHIVE_ACCOUNT_SUCCESS, 'ok'],
    ],
    ['resolve', 'ok'],
  ],
  [
    'an unknown archive status',
    signUp.getAccountArchiveStatusSaga,
    {},
    { 'auth.getAccountArchiveStatus': failure },
    [['auth.getAccountArchiveStatus', 'T']],
    [[types.GET_ACCOUNT_ARCHIVE_STATUS_ERROR, record]],
    ['reject', record],
  ],
  [
    'an account without gifts',
    user.getUserConfig,
    {},
    { 'user.getUserConfig': { features: ['shared_frame'] } },
    [['user.getUserConfig', 'T']],
    [
      [types.GET_USER_CONFIG_SUCCESS, { config: { features: ['shared_frame'] } }],
      [types.GET_GIFT_INVITES_SUCCESS, { giftInvites: [] }],
      [types.GET_GIFTS_SUCCESS, { gifts: [] }],
    ],
    ['resolve', { config: { features: ['shared_frame'] } }],
  ],
  [
    'a deleted account signs out',
    user.deleteAccountSaga,
    { userProfileId: 7, password: 'pw' },
    { 'user.deleteAccount': true },
    [['user.deleteAccount', 'T', 7, 'pw']],
    [[types.DELETE_USER_ACCOUNT_SUCCESS, { response: true }], [types.LOGOUT_SUCCESS]],
    [],
  ],
  [
    'a refused deletion',
    user.deleteAccountSaga,
    { userProfileId: 7, password: 'pw' },
    { 'user.deleteAccount': failure },
    [['user.deleteAccount', 'T', 7, 'pw']],
    [[types.DELETE_USER_ACCOUNT_ERROR, { error: failure }]],
    ['reject', failure],
  ],
  [
    'a picture that could not be activated',
    avatar.activateAvatar,
    { uploadId: 'u' },
    { 'avatar.activateAvatar': failure },
    [['avatar.activateAvatar', 'T', 'u']],
    [[types.ACTIVATE_AVATAR_ERROR, { error: failure }]],
    ['reject', failure],
  ],
  [
    'a new password is not repeated',
    settings.changeUserSettings,
    { data: { password: 'pw' } },
    { 'settings.changeUserSettings': 'ok' },
    [['settings.changeUserSettings', 'T', { data: { password: 'pw' } }]],
    [[types.SUBMIT_CHANGE_USER_SETTINGS_SUCCESS, { data: {} }], [types.GET_USER_PROFILE]],
    ['resolve'],
  ],
  [
    'the approval of senders is on unless the profile says otherwise',
    settings.getSettings,
    {},
    { 'settings.getSettings': { autoAcceptFriend: true }, 'user.getProfile': {} },
    [
      ['settings.getSettings', 'T'],
      ['user.getProfile', 'T'],
    ],
    [[types.GET_SETTINGS_SUCCESS, { settings: { autoAcceptFriend: true, emailShield: true } }]],
    ['resolve'],
  ],
  [
    'new flags are laid over the stored ones',
    onboarding.setMobileOnboarding,
    flags,
    { 'onboarding.getMobileOnboarding': { old: 1, a: false }, 'onboarding.setMobileOnboarding': 'ok' },
    [
      ['onboarding.getMobileOnboarding', 'T'],
      ['onboarding.setMobileOnboarding', 'T', merged],
    ],
    [[types.SET_MOBILE_ONBOARDING_SUCCESS, merged]],
    [],
  ],
  [
    'flags that could not be read are not overwritten',
    onboarding.setMobileOnboarding,
    flags,
    { 'onboarding.getMobileOnboarding': failure, 'onboarding.setMobileOnboarding': 'ok' },
    [['onboarding.getMobileOnboarding', 'T']],
    [[types.SET_MOBILE_ONBOARDING_ERROR]],
    [],
  ],
  [
    'one closed tip keeps the other',
    onboarding.hideSharedFrameShareOnboarding,
    {},
    { 'onboarding.setSharedFrameOnboarding': 'ok' },
    [['onboarding.setSharedFrameOnboarding', 'T', { frameShare: true, assignPlaylist: true }]],
    [[types.HIDE_SHARED_FRAME_SHARE_ONBOARDING_SUCCESS]],
    ['resolve'],
  ],
  [
    'a withdrawal that failed halfway no longer announces the transfer',
    succession.removeBeneficiaries,
    [{ id: 1 }],
    {
      'digitalSuccession.transferDetails': { details: { status: 'waiting', cancelToken: 'c' } },
      'digitalSuccession.cancelTransfer': 'ok',
      'digitalSuccession.removeBeneficiary': failure,
    },
    [
      ['digitalSuccession.transferDetails', 'T'],
      ['digitalSuccession.cancelTransfer', 'T', { cancelToken: 'c' }],
      ['digitalSuccession.removeBeneficiary', 'T', [{ id: 1 }]],
    ],
    [
      [types.GET_TRANSFER_DETAILS_SUCCESS, { details: {} }],
      [types.DELETE_BENEFICIARY_ERROR, { error: failure }],
      [types.SHOW_TOAST_ERROR, { text: i18n.t('common.errorOccured') }],
      [types.GET_BENEFICIARIES],
      [types.GET_TRANSFER_DETAILS],
    ],
    [],
  ],
  [
    'a withdrawal before the list of beneficiaries has come ends the waiting transfer, too',
    succession.removeBeneficiaries,
    [],
    {
      'digitalSuccession.transferDetails': { details: { status: 'waiting', cancelToken: 'c' } },
      'digitalSuccession.cancelTransfer': 'ok',
      'digitalSuccession.getBeneficiaries': { contacts: [{ id: 1 }] },
      'digitalSuccession.removeBeneficiary': ['ok'],
    },
    [
      ['digitalSuccession.transferDetails', 'T'],
      ['digitalSuccession.cancelTransfer', 'T', { cancelToken: 'c' }],
      ['digitalSuccession.getBeneficiaries', 'T'],
      ['digitalSuccession.removeBeneficiary', 'T', [{ id: 1 }]],
    ],
    [
      [types.GET_TRANSFER_DETAILS_SUCCESS, { details: {} }],
      [types.DELETE_BENEFICIARY_SUCCESS, ['ok']],
      [types.GET_BENEFICIARIES],
      [types.GET_TRANSFER_DETAILS],
    ],
    [],
  ],
  [
    'stored beneficiaries are changed, new ones added',
    succession.updateBeneficiaries,
    [{ id: 1 }, { email: 'new' }],
    { 'digitalSuccession.updateBeneficiary': ['ok'], 'digitalSuccession.addBeneficiary': 'ok' },
    [
      ['digitalSuccession.updateBeneficiary', 'T', [{ id: 1 }]],
      ['digitalSuccession.addBeneficiary', 'T', [{ email: 'new' }]],
    ],
    [[types.UPDATE_BENEFICIARY_SUCCESS, ['ok']], [types.GET_BENEFICIARIES]],
    ['resolve'],
  ],
  [
    'a refused beneficiary',
    succession.addBeneficiaries,
    [{ email: 'new' }],
    { 'digitalSuccession.addBeneficiary': failure, 'digitalSuccession.getBeneficiaries': { contacts: [] } },
    [
      ['digitalSuccession.addBeneficiary', 'T', [{ email: 'new' }]],
      ['digitalSuccession.getBeneficiaries', 'T'],
    ],
    [
      [types.SHOW_TOAST_ERROR, { text: i18n.t('common.errorOccured') }],
      [types.ADD_BENEFICIARY_ERROR, { error: failure }],
      [types.GET_BENEFICIARIES],
    ],
    ['reject', failure],
  ],
  [
    'a session that ended with the transfer',
    succession.getTransferDetails,
    {},
    { 'digitalSuccession.transferDetails': new Error('Your session has expired.') },
    [['digitalSuccession.transferDetails', 'T']],
    [[types.LOGOUT, { deviceId: 'device' }], [types.LOGOUT_SUCCESS]],
    [],
  ],
  [
    'a token that is no longer valid',
    auth.checkTokenSaga,
    { token: 'old' },
    { 'auth.checkToken': failure },
    [['auth.checkToken', 'old']],
    [[types.LOGOUT_SUCCESS]],
    [],
  ],
])('%s', async (_name, handler, payload, responses, requests, actions, [called, value]) => {
  const asked = respond(responses);
  const { sent, resolve, reject } = await run(handler, payload, { onboarding: tips });
  expect(asked).toEqual(requests);
  expect(sent).toEqual(actions);
  // The outer list holds the calls, the inner one their arguments. [[]] is one call without
  // arguments and differs from [[undefined]]; [] is no call, so the other callback has to stay
  // silent.
  expect(resolve.mock.calls).toEqual(called === 'resolve' ? [value === undefined ? [] : [value]] : []);
  expect(reject.mock.calls).toEqual(called === 'reject' ? [value === undefined ? [] : [value]] : []);
});

test('beneficiaries that cannot be read do not stay loading', async () => {
  respond({ 'digitalSuccession.getBeneficiaries': failure });
  // The flag starts out true, as if the request were running, and the failure has to clear it.
  const { getState } = await run(
    succession.getBeneficiaries,
    {},
    {
      digitalSuccession: { isBeneficiaryLoading: true },
    },
  );
  expect(getState().digitalSuccession.isBeneficiaryLoading).toBe(false);
});

// The same refusal signs the user out in the table above. Here the token in the state is no longer
// the one the handler started with, so the session has to stay.
test('a session that was renewed outlives the refusal of its old token', async () => {
  respond({ 'digitalSuccession.transferDetails': new Error('Your session has expired.') });
  const { dispatch, task, getState } = runHandler(
    succession.getTransferDetails,
    { type: types.GET_TRANSFER_DETAILS },
    { user: { token: 'T' } },
  );
  // `runHandler` has already started the handler, and a rejection cannot be delivered before the
  // next `await`, so the login reaches the state ahead of the refusal.
  dispatch({ type: types.SUBMIT_LOGIN_SUCCESS, payload: { user: { token: 'renewed' } as LoginIdentity } });
  await task.toPromise();
  expect(getState().user.token).toBe('renewed');
});

const profile = {
  stats: { paired_frames: 1, storage: 10 },
  permissions: { max_storage: 10 },
  locale: 'fr_FR',
  country: 'France',
};
const german = { settings: { languageCode: 'de' } };

// The profile's `fr_FR` stands against the 'de' in the state. After 'login' the 'de' stays and
// settings are submitted; after 'update' the profile's 'fr' is taken over; without an event
// neither happens.
test.each([
  [
    'login',
    [types.HIDE_ADDPHOTO_TUTORIAL, types.SUBMIT_CHANGE_USER_SETTINGS, types.SET_LANGUAGE_SETTING],
    'de',
  ],
  ['update', [types.SET_LANGUAGE_SETTING], 'fr'],
  [undefined, [], 'de'],
])('the language after a profile read for %s', async (event, followUps, language) => {
  respond({ 'user.getProfile': profile });
  const { sent, getState } = await run(user.getProfile, { event }, german);
  expect(sent.map(([type]) => type)).toEqual([
    types.GET_USER_PROFILE_SUCCESS,
    types.SET_LOCATION_SETTING,
    ...followUps,
  ]);
  expect(getState().settings.languageCode).toBe(language);
  expect(getState().user.profile?.notificationStatus).toBe(true);
});

test('a phone that cannot tell whether it may notify still gets the profile', async () => {
  // This replaces the 'granted' of `beforeEach`. The failed check has to count as a no and must
  // not bring down the profile read.
  jest.spyOn(permissions, 'checkNotifications').mockRejectedValue(failure);
  respond({ 'user.getProfile': profile });
  const { getState } = await run(user.getProfile, {});
  expect(getState().user.profile).toMatchObject({ notificationStatus: false });
});

test('a storage check tells how full the account is', async () => {
  respond({ 'user.getProfile': profile });
  const { resolve } = await run(user.getProfile, { checkUserStorage: true });
  // Storage used equals storage allowed, 10 of 10, and this boundary already counts as full.
  expect(resolve).toHaveBeenCalledWith({ storage: 10, totalStorage: 10, storageFull: true });
});

test('the approval of senders goes back when the service refuses the change', async () => {
  // No service is mocked: the handler asks for the change through a SET_EMAIL_SHIELD_STATUS action
  // that nothing listens to here, so the test plays the service by calling the `reject` in its
  // payload. The caller is answered and the state changed before that.
  const { sent, getState, resolve } = await run(settings.setSettings, { settings: { emailShield: false } });
  expect(resolve).toHaveBeenCalled();
  expect(getState().settings.emailShield).toBe(false);
  const [type, payload] = sent[0] as [string, { status: boolean; reject: (reason: unknown) => void }];
  expect([type, payload.status]).toEqual([types.SET_EMAIL_SHIELD_STATUS, false]);
  payload.reject(failure);
  await jest.advanceTimersByTimeAsync(0);
  expect(getState().settings.emailShield).toBe(true);
});

test('two refused changes of e-mail approval go back to what the service has', async () => {
  // The value shown and the value the service last confirmed are kept apart. The first change
  // shows true and stays unanswered, the second shows false; a refusal of the second has to lead
  // back to the confirmed false, not to the true it found when it started.
  const off = { emailShield: false, confirmedEmailShield: false };
  const first = await run(settings.setSettings, { settings: { emailShield: true } }, { settings: off });
  const second = await run(settings.setSettings, { settings: { emailShield: false } }, first.getState());
  const [, request] = second.sent[0] as [string, { reject: (reason: unknown) => void }];
  request.reject(failure);
  await jest.advanceTimersByTimeAsync(0);
  expect(second.getState().settings.emailShield).toBe(false);
});

test('a plan that could not be withdrawn stays', async () => {
  // Empty details mean no waiting transfer, so no cancellation has to be mocked before the
  // removal.
  respond({ 'digitalSuccession.transferDetails': {}, 'digitalSuccession.removeBeneficiary': failure });
  const beneficiaries = [{ id: 1, firstName: 'Ben', lastName: 'Lee', email: 'ben@x' }];
  const withdrawal = { type: types.DELETE_BENEFICIARY, payload: beneficiaries } as const;
  const { dispatch, task, getState } = runHandler(succession.removeBeneficiaries, withdrawal, {
    digitalSuccession: { beneficiaries },
  });
  // `runHandler` gives the action to the handler but not to the reducer. Dispatching it as well
  // lets the reducer react to the request, so that the list is checked after both the request and
  // its failure.
  dispatch(withdrawal);
  await task.toPromise();
  expect(getState().digitalSuccession.beneficiaries).toEqual(beneficiaries);
});

const link = { valid: true, googleId: 'g@mail' };

// The last two columns say whether consent is asked for and whether the code goes to the service.
// A link that is not valid asks for consent. The code is sent for another account or a lost link,
// but not for the account already linked, and a cancelled sign-in has no code to send.
test.each([
  ['the linked account', link, { email: 'g@mail', serverAuthCode: 'code' }, false, false],
  ['another account', link, { email: 'other', serverAuthCode: 'code' }, false, true],
  ['a lost link', { valid: false }, { email: 'g@mail', serverAuthCode: 'code' }, true, true],
  ['a cancelled sign-in', { valid: false }, { error: 'canceled' }, true, false],
])('Google with %s', async (_name, known, userInfo, asksConsent, sendsCode) => {
  const asked = respond({
    'auth.getGoogleToken': known,
    'auth.initGoogleAuth': undefined,
    'auth.loginToGoogle': userInfo,
    'auth.updateServerGoogleToken': 'ok',
  });
  const { sent, resolve } = await run(google.loginToGoogle);
  expect(asked).toContainEqual(['auth.initGoogleAuth', asksConsent]);
  expect(asked.some(([path]) => path === 'auth.updateServerGoogleToken')).toBe(sendsCode);
  expect(sent).toEqual([[types.SET_GOOGLE_INFO, userInfo], [types.GET_DYNAMIC_PLAYLISTS]]);
  expect(resolve).toHaveBeenCalledWith({ userInfo });
});

test('a reconnection signs in again although the sign-out failed', async () => {
  respond({
    'auth.initGoogleAuth': undefined,
    'auth.logoutFromGoogle': failure,
    'auth.getGoogleToken': link,
    'auth.loginToGoogle': {},
  });
  const { sent } = await run(google.reconnectGoogleAccount);
  // The failed sign-out shows as an action in the middle instead of ending the sequence.
  // SET_GOOGLE_INFO and the refresh right after it are the pair that `loginToGoogle` puts.
  expect(sent.map(([type]) => type)).toEqual([
    types.GET_DYNAMIC_PLAYLISTS,
    types.LOGOUT_FROM_GOOGLE_ERROR,
    types.SET_GOOGLE_INFO,
    types.GET_DYNAMIC_PLAYLISTS,
    types.GET_DYNAMIC_PLAYLISTS,
  ]);
});

// Only the leading 'Error: ' is cut off, so the second one in 'a Error: b' stays. A network
// failure is recognised even behind other words; an empty or absent text falls back to the general
// message.
test.each([
  [new Error('Username not found'), 'Username not found'],
  ['Error: a Error: b', 'a Error: b'],
  [new Error('x Network request failed'), i18n.t('common.noInternetConnection')],
  [new Error(''), i18n.t('common.errorOccured')],
  [undefined, i18n.t('common.errorOccured')],
])('the error toast of %p', async (text, shown) => {
  const toast = jest.spyOn(ToasterService, 'toast').mockReturnValue(undefined);
  await run(toasts.toastError, { text, theme: 'green', time: 5 });
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ text: shown, theme: 'error', time: 5 }));
});

const weekly = {
  switchedOn: 'enabled' as const,
  min: '15',
  hour: '9',
  daysOfWeek: { 0: 'Monday', 2: 'Wednesday' },
};

// The schedule starts with minute and hour and ends with the days, taken from the keys of
// `daysOfWeek`. What the request leaves out comes from the stored settings: hour 21 with the
// stored minute 15 and days 0 and 2 gives '15 21 * * 0,2'. An empty list of days becomes '*';
// 'weekly' without days gives day 0 and not the stored days. Switching off changes `enabled` alone
// and keeps the schedule.
test.each([
  [{ switchedOn: true, reminderFrequency: { hour: '20', min: '0', daysOfWeek: ['0'] } }, true, '0 20 * * 0'],
  [{ reminderFrequency: { hour: 21 }, settings: weekly }, true, '15 21 * * 0,2'],
  [{ reminderFrequency: { daysOfWeek: [] }, settings: weekly }, true, '15 9 * * *'],
  [{ reminderFrequency: { dailyOrWeekly: 'weekly' }, settings: weekly }, true, '15 9 * * 0'],
  [{ switchedOn: false, settings: weekly }, false, '15 9 * * 0,2'],
])('the reminder %j', (request, enabled, schedule) => {
  expect(reminderEntry(request)).toEqual({ enabled, schedule });
});
