/*
 * Checks the account members of the API against a recorded callApi: what each call sends, what it
 * makes of the answer and how it fails. The tables cover calls that need one request and one
 * answer; the tests after them follow reminders, beneficiaries, stored tokens and the flag for
 * accepted terms. Token storage runs through the real accessToken module over a mocked secure
 * store, so its latest token and the entries of that store are shared between the tests.
 */
import { config } from '@/platform/appConfig';
import { deviceInfo } from '@/platform/deviceInfo';
import { localNotifications } from '@/platform/localNotifications';
import * as os from '@/platform/os';
import { secureStore } from '@/platform/secureStore';
import { createAbTestingMember } from './abTestingApi';
import { createAppMember } from './appApi';
import { createAuthMember } from './authApi';
import { createAvatarMember } from './avatarApi';
import { createDigitalSuccessionMember } from './digitalSuccessionApi';
import { createOnboardingMember } from './onboardingApi';
import { createSettingsMember } from './settingsApi';
import { createSystemMessageMember } from './systemMessageApi';
import { recordingCallApi } from './testing/recordingCallApi';
import { createUploadReminderMember } from './uploadReminderApi';
import { createUserMember } from './userApi';

// closeSession has to return a promise, because clearAccessToken calls catch on its result; a bare
// jest.fn() would return undefined and throw there.
jest.mock('@/platform/uploadEngine', () => ({
  uploadEngine: { cancelUpload: jest.fn(), createSession: jest.fn(), closeSession: jest.fn(async () => {}) },
}));
// Jest lifts this call above the imports, so the map is made inside the factory and handed out as
// an extra property. The generic password has one slot, which each write replaces; internet
// passwords have one entry per server name.
jest.mock('@/platform/secureStore', () => {
  const entries = new Map<string, string>();
  return {
    secureStore: {
      entries,
      setGeneric: async (_user: string, password: string) => void entries.set('generic', password),
      getGeneric: async () => ({ username: 'accesstoken', password: entries.get('generic') }),
      resetGeneric: async () => void entries.delete('generic'),
      setInternet: async (server: string, _user: string, password: string) =>
        void entries.set(server, password),
    },
  };
});
/**
 * The cast reaches the map that only the mock has. No hook here empties it between tests.
 */
const { entries } = secureStore as unknown as { entries: Map<string, string> };

/**
 * Builds the members over one shared callApi, so requests lists the calls of all of them in order.
 * With refuse set, the response becomes the reason of a rejection.
 */
function membersOver(response: unknown, refuse = false) {
  const { callApi, requests } = recordingCallApi(response, refuse);
  return {
    requests,
    abTesting: createAbTestingMember(callApi),
    app: createAppMember(callApi),
    auth: createAuthMember(callApi),
    avatar: createAvatarMember(callApi),
    onboarding: createOnboardingMember(callApi),
    settings: createSettingsMember(callApi),
    succession: createDigitalSuccessionMember(callApi),
    systemMessage: createSystemMessageMember(callApi),
    reminder: createUploadReminderMember(callApi),
    user: createUserMember(callApi),
  };
}

/**
 * A row receives the members as an argument, since its test builds them only once it runs.
 */
type Call = (members: ReturnType<typeof membersOver>) => Promise<unknown>;

const claims = {
  username: 'ann@frame',
  email: 'ann@mail',
  firstName: 'Ann',
  lastName: 'B',
  userProfileId: 7,
};
/**
 * The token also carries an identifier, which the expected identity lacks, so a result that handed
 * it on would fail the comparison.
 */
const jwt = `e30.${btoa(JSON.stringify({ ...claims, identifier: 'id-1' }))}.x`;
const identity = { ...claims, token: jwt };
const url = `ann@${config.frameMailDomain}`;
const login = { username: 'ann', password: 'pw', deviceId: 'd', platform: 'ios', model: 'm', version: '1' };
const signUp = { password: 'pw', firstName: 'A', lastName: 'B', country: 'C', email: 'e', locale: 'en_US' };
/**
 * The clock stands still at this time, which lets the document rows expect an exact
 * d=1700000000000 in their paths.
 */
const now = 1_700_000_000_000;
const host = { baseUrl: config.systemMessages.baseUrl };

beforeEach(() => {
  // These two stay real, so that work queued through them goes on without a test moving the clock.
  jest.useFakeTimers({ now, doNotFake: ['nextTick', 'queueMicrotask'] });
  // The slash is there on purpose: it must become dev%2F1 inside a path but stay as it is in
  // params and bodies.
  jest.spyOn(deviceInfo, 'uniqueId').mockResolvedValue('dev/1');
  jest.spyOn(deviceInfo, 'timeZoneName').mockReturnValue('Europe/Berlin');
});

const details = 'GET /v1/users/details?name=';
const documents = 'GET /mobile-messages/';

// Each row holds a name, the answer of the service, the call, the expected request and the
// expected result. An undefined request means that nothing may be sent, as for a setting that
// stays on the device. The settings rows also fix an inversion: ACTIVE_EMAIL_FILTER true is read
// as autoAcceptFriend false, and autoAcceptFriend true is written as ACTIVE_EMAIL_FILTER false.
test.each<[string, unknown, Call, unknown[], unknown]>([
  [
    'sign-in sends only its own fields',
    { token: jwt },
    m => m.auth.login({ ...login, event: 'signUp' }),
    ['POST /v1/auth/signin', undefined, login],
    identity,
  ],
  ['a checked token', '', m => m.auth.checkToken(jwt), ['GET /v1/auth/status', jwt], identity],
  [
    'a bare name becomes the frame address',
    'ok',
    m => m.auth.signUp({ ...signUp, username: 'ann', createDefaultPlaylist: true }),
    ['POST /v1/auth/register-user', undefined, { ...signUp, username: url, createDefaultPlaylist: true }],
    'ok',
  ],
  [
    'a frame address stays',
    { response: true },
    m => m.auth.checkUsernameIsUsed(url),
    ['GET /v1/auth/username-taken', { params: { value: url } }],
    true,
  ],
  [
    'the Google code goes as JSON',
    'ok',
    m => m.auth.updateServerGoogleToken('T', 'g@mail', 'code'),
    [
      'POST /d/google-photos/account/',
      'T',
      { account: 'g@mail', authCode: 'code' },
      { headers: { 'content-type': 'application/json' } },
    ],
    'ok',
  ],
  [
    'friend requests are filtered or accepted',
    { ACTIVE_EMAIL_FILTER: true, EMAIL_DEFAULT_SLIDESHOW_ID: 7 },
    m => m.settings.getSettings('T'),
    ['GET /v1/settings/allow-list', 'T'],
    { autoAcceptFriend: false, defaultPlaylistId: 7 },
  ],
  [
    'both settings of the list',
    'ok',
    m => m.settings.setSettings('T', { autoAcceptFriend: true, defaultPlaylistId: 12, emailShield: true }),
    ['PUT /v1/settings/allow-list', 'T', { ACTIVE_EMAIL_FILTER: false, EMAIL_DEFAULT_SLIDESHOW_ID: 12 }],
    'ok',
  ],
  [
    'a setting of the device alone',
    'ok',
    m => m.settings.setSettings('T', { labelKey: 'x' }),
    undefined as never,
    true,
  ],
  [
    'an account change',
    'ok',
    m => m.settings.changeUserSettings('T', { data: { locale: 'de_DE' } }),
    ['PUT /v1/auth/settings', 'T', { locale: 'de_DE' }],
    'ok',
  ],
  [
    'a confirmed deletion',
    { message: 'Account is deleted' },
    m => m.user.deleteAccount('T', 7, 'pw'),
    ['POST /v3/users/deletion-request', 'T', { userProfileId: 7, password: 'pw' }],
    true,
  ],
  ['a removed avatar', '', m => m.avatar.deleteAvatar('T'), ['DELETE /v3/avatar', 'T'], true],
  [
    'stored flags',
    { mobile_onboarding: '{"likeTodo":2}' },
    m => m.onboarding.getMobileOnboarding('T'),
    [`${details}mobile_onboarding`, 'T'],
    { likeTodo: 2 },
  ],
  [
    'no tips yet',
    { shared_frame_onboarding: '' },
    m => m.onboarding.getSharedFrameOnboarding('T'),
    [`${details}shared_frame_onboarding`, 'T'],
    {},
  ],
  [
    'flags are written as text',
    'ok',
    m => m.onboarding.setMobileOnboarding('T', { a: false }),
    ['POST /v1/users/details', 'T', { name: 'mobile_onboarding', value: '{"a":false}' }],
    'ok',
  ],
  ['versions need no session', { a: 1 }, m => m.app.getMinimumAppVersions(), ['GET /flags'], { a: 1 }],
  [
    'English messages',
    {},
    m => m.systemMessage.getSystemCutoffMessage('en'),
    [`${documents}mobile_general_msgs.json?d=${now}`, host],
    {},
  ],
  [
    'Japanese messages',
    {},
    m => m.systemMessage.getSystemCutoffMessage('ja'),
    [`${documents}mobile_general_msgs_ja.json?d=${now}`, host],
    {},
  ],
  [
    'switches with their second names',
    { print_store_name: 2, spanish_support: 1 },
    m => m.abTesting.getAbTestingConfig(),
    [`${documents}ab-testing.json?d=${now}`, host],
    { print_store_name: 2, printsTabName: 2, spanish_support: 1 },
  ],
  [
    "this device's reminder among others",
    { data: [{ device_id: 'other' }, { device_id: 'dev/1', enabled: true }] },
    m => m.reminder.getUploadReminderState('T'),
    ['GET /v1/upload-reminders', 'T', { params: { device_id: 'dev/1' } }],
    { device_id: 'dev/1', enabled: true },
  ],
  [
    'the device is escaped in a path',
    'ok',
    m => m.reminder.postUploadReminderDeviceTracker('T'),
    ['POST /v1/upload-reminders/dev%2F1/last-seen', 'T'],
    'ok',
  ],
  [
    'a token from outside cannot leave its place',
    'ok',
    m => m.succession.cancelTransfer('T', { cancelToken: '../x?y' }),
    ['DELETE /v3/digitalsuccession/transfer/cancel/..%2Fx%3Fy', 'T'],
    'ok',
  ],
])('%s', async (_name, response, call, request, result) => {
  const members = membersOver(response);
  // toEqual ignores properties that are undefined, so the switches row passes although
  // categoryOrder and contentFirst are set without a value.
  expect(await call(members)).toEqual(result);
  expect(members.requests).toEqual(request ? [request] : []);
});

/**
 * The two texts differ, so a row shows which of them a member has picked.
 */
const refusal = { name: 'X', message: 'outer', error: { message: 'inner' } };

// Some members reject with the refusal itself, others with an Error made from one of its texts.
// Callers see different shapes, so moving a member from one kind to the other changes what they
// can read.
test.each<[string, Call, unknown]>([
  ['sign-in hands the refusal on', m => m.auth.login(login), refusal],
  ['the configuration names the inner text', m => m.auth.getConfig('T'), new Error('inner')],
  ['sign-up names the text', m => m.auth.checkEmailIsUsed('e'), new Error('outer')],
  ['others fail with an error', m => m.user.getProfile('T'), new Error('outer')],
  ['account changes hand the refusal on', m => m.settings.changeUserSettings('T', { data: {} }), refusal],
])('%s', async (_name, call, failure) => {
  await expect(call(membersOver(refusal, true))).rejects.toEqual(failure);
});

test('a sign-in goes on without the archive status, and switches stay without their document', async () => {
  const members = membersOver(refusal, true);
  expect(await members.auth.getAccountArchiveStatusLogin('T')).toEqual({
    error: refusal,
    errorMessage: 'outer',
  });
  expect(await members.abTesting.getAbTestingConfig()).toEqual({});
});

// The call itself succeeds here. Only the text of the answer decides, and a text other than the
// confirmation becomes the message of the error.
test('any other answer to a deletion is a failure', async () => {
  const { user } = membersOver({ message: 'Invalid Password' });
  await expect(user.deleteAccount('T', 7, 'pw')).rejects.toThrow('Invalid Password');
});

// The second value lists the days expected in the planning calls, in their order: '0,6' in the
// last field gives 2 and 1, while '*' gives the single text '-1'.
test.each([
  ['0 9 * * 0,6', [2, 1]],
  ['30 20 * * *', ['-1']],
])('the reminder %s is planned on an iPhone', async (schedule, days) => {
  const platform = jest.replaceProperty(os, 'isIOS', true);
  const cancel = jest.spyOn(localNotifications, 'cancelReminders').mockReturnValue(undefined);
  const plan = jest.spyOn(localNotifications, 'scheduleActionable').mockResolvedValue(undefined);
  const { reminder, requests } = membersOver('ok');
  await reminder.setUploadReminderState('T', { enabled: true, schedule });
  // The third part of a recorded request is its body; the member has added the device and its time
  // zone to what the caller passed.
  expect(requests[0]?.[2]).toEqual({
    enabled: true,
    schedule,
    device_id: 'dev/1',
    timezone: 'Europe/Berlin',
  });
  expect(plan.mock.calls.map(([{ day }]) => day)).toEqual(days);

  await reminder.setUploadReminderState('T', { enabled: false, schedule });
  // Each inner list holds the arguments of one call: the planned days when the reminder was turned
  // on, an empty list when it was turned off.
  expect(cancel.mock.calls).toEqual([[days], [[]]]);
  expect(plan).toHaveBeenCalledTimes(days.length);

  // A refused change leaves the reminders on the phone alone: the count of cancellations stays at
  // two, so they may be touched only after the service has agreed.
  await expect(membersOver(refusal, true).reminder.setUploadReminderState('T', {})).rejects.toBe(refusal);
  expect(cancel).toHaveBeenCalledTimes(2);

  // Without the iPhone setting the same reminder still goes to the service, but nothing is planned
  // locally.
  platform.restore();
  await reminder.setUploadReminderState('T', { enabled: true, schedule });
  expect(plan).toHaveBeenCalledTimes(days.length);
});

test('every beneficiary is sent although one is refused, and the refusal is reported', async () => {
  const { succession, requests } = membersOver(refusal, true);
  const people = ['a', 'b'].map(firstName => ({ firstName, lastName: 'x', email: 'e' }));
  await expect(succession.addBeneficiary('T', people)).rejects.toThrow('outer');
  // Two people make two requests; stopping at the first refusal would leave one.
  expect(requests).toHaveLength(2);
});

const stored = async () => {
  // storeAccessToken does not wait for its write, so pending promises get a chance to finish
  // before the slot is read.
  await jest.advanceTimersByTimeAsync(0);
  return entries.get('generic');
};

test('a sign-out marks the store; revoking a replaced token leaves its successor there', async () => {
  const { auth, requests } = membersOver('ok');
  auth.storeAccessToken('new');
  await auth.revokeToken({ token: 'old', identifier: 'id-old' });
  expect(requests).toEqual([['POST /v1/auth/signout', 'old', { tokenIdentifier: 'id-old' }]]);
  expect(await stored()).toBe('new');
  await auth.logout({ token: 'new', identifier: 'id-new', deviceId: 'd' });
  expect(await stored()).toBe('signed-out');

  auth.storeAccessToken('next');
  // A late sign-out of 'new' finds 'next' as the latest token, so the marker must stay out.
  await auth.logout({ token: 'new', identifier: 'id-new' });
  expect(await stored()).toBe('next');
  // Another token arrives while the store is being read, yet the answer still names 'next'.
  // Comparing passwords alone would let the marker overwrite 'after next'; the latest token has to
  // be checked after the read.
  jest.spyOn(secureStore, 'getGeneric').mockImplementationOnce(async () => {
    auth.storeAccessToken('after next');
    return { username: 'accesstoken', password: 'next' };
  });
  await auth.logout({ token: 'next', identifier: 'id-next' });
  expect(await stored()).toBe('after next');
  // Clearing compares no tokens, so the marker goes in whichever one was stored.
  auth.clearAccessToken();
  expect(await stored()).toBe('signed-out');
});

test('accepted terms are known to the share extension, refused ones are not', async () => {
  // The refused case comes first, because an entry written by the accepted one would stay in the
  // map.
  await expect(membersOver(refusal, true).auth.acceptTnC('T', 3)).rejects.toThrow('outer');
  expect(entries.has('termsofservice')).toBe(false);
  await membersOver('ok').auth.acceptTnC('T', 3);
  expect(entries.get('termsofservice')).toBe('true');
});
