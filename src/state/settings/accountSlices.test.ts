import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { ContentCard } from '@/core/records/notificationRecords';
import i18n from '@/i18n/i18n';
import { packageManifest } from '@/platform/appConfig';
import { deviceInfo } from '@/platform/deviceInfo';
import { selectIsAppNeedsUpdate } from '../account/appUpdateSelectors';
import { user } from '../account/userSlice';
import { badges } from '../notifications/badgesSlice';
import { braze } from '../notifications/brazeSlice';
import { onboarding } from '../onboarding/onboardingSlice';
import { reducer } from '../reducer';
import { settings } from './settingsSlice';

jest.mock('@/platform/buildConfig/applicationConfig', () => ({ applicationConfig: { version: '4.2.0' } }));

const signIn: Action = {
  type: types.SUBMIT_LOGIN_SUCCESS,
  payload: { user: { token: 'T', username: 'ann', userProfileId: 7 } },
};
const fold = <State>(slice: (state: State | undefined, action: Action) => State, actions: Action[]) =>
  actions.reduce<State | undefined>(slice, undefined) as State;

const change = (values: object): Action => ({
  type: types.SET_SETTINGS_SUCCESS,
  payload: { settings: values },
});

test('another setting leaves the choice of optimised photos alone, and a sign-out keeps it', () => {
  const chosen = fold(settings, [
    signIn,
    change({ optimizeUpload: false }),
    change({ disableMobileEligibility: true }),
    { type: types.SET_LANGUAGE_SETTING, payload: { locale: 'ja' } },
  ]);
  expect(i18n.locale).toBe('ja');
  expect(settings(chosen, { type: types.LOGOUT_SUCCESS })).toMatchObject({
    optimizeUpload: { ann: false },
    disableMobileEligibility: true,
    languageCode: 'ja',
    defaultPlaylistId: -1,
    hasSetLocale: true,
  });
});

test('a default album that was sent as text is kept as the number by which lists know it', () => {
  expect(fold(settings, [change({ defaultPlaylistId: '12' })]).defaultPlaylistId).toBe(12);
});

test('the time of the archive answer can be read in every language', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 17, 17, 32) });
  const state = user(undefined, { type: types.GET_ACCOUNT_ARCHIVE_STATUS_SUCCESS, payload: {} });
  expect(state.lastFetchArchiveStatus).toBe('Dec 17, 2026 5:32 PM');
});

test('marks belong to the user who made them, and repeating one changes nothing', () => {
  const mark: Action = { type: types.SET_MOBILE_ONBOARDING, payload: [{ name: 'likeTodo', value: false }] };
  expect(onboarding(undefined, mark)).toBe(onboarding(undefined, { type: types.CLEAR_SHOW_ACTIVITY }));

  const ben: Action = {
    type: types.SUBMIT_LOGIN_SUCCESS,
    payload: { user: { token: 'T', username: 'ben', userProfileId: 8 } },
  };
  const accept: Action = {
    type: types.ACCEPT_EMAIL_SHIELD_SENDER_REQUEST_SUCCESS,
    payload: { email: 'sender' },
  };
  const before = fold(onboarding, [signIn, mark, accept, ben]);
  const after = fold(onboarding, [
    signIn,
    mark,
    accept,
    ben,
    { type: types.GET_MOBILE_ONBOARDING_SUCCESS, payload: { firstFramePaired: true } },
  ]);
  expect(after.mobile).toMatchObject({
    likeTodo: { ann: false },
    firstFramePaired: { ben: true },
    initialized: { ann: true, ben: true },
  });
  expect(after.avatar).toBe(before.avatar);
  const answered = onboarding(after, accept);
  expect(answered.emailShield.firstResponse).toEqual({ ann: true, ben: true });
  expect(onboarding(answered, accept)).toBe(answered);
});

test.each([
  ['{}', {}],
  ['null', 'null'],
  ['{"5":1}', { 5: 1 }],
  [{ 5: 1 }, { 5: 1 }],
  [null, null],
])('the badge map %j', (playlistUpdate, stored) => {
  const state = badges(undefined, { type: types.SET_PHOTOS_TAB_BADGE, payload: { playlistUpdate } });
  expect(state.playlistUpdate).toEqual(stored);
});

test('cards go to their places, and only expired ones leave them', () => {
  jest.useFakeTimers({ now: 1000_000 });
  const card = (id: string, expiresAt: number, extras?: Record<string, string>): ContentCard => ({
    id,
    title: id,
    created: 1,
    expiresAt,
    extras,
  });
  const promo = { type: 'high-focus', template: '4', 'album-nav': 'all,offer' };
  const state = fold(braze, [
    {
      type: types.UPDATE_BRAZE_CONTENT_CARDS,
      payload: [
        card('promo', 1001, promo),
        card('old promo', 1000, promo),
        card('banner', 1001, { type: 'high-focus' }),
        card('tip', 1001),
      ],
    },
    { type: types.MONITOR_EXPIRED_BRAZE_ITEMS },
  ]);
  const ids = (cards: Record<string, ContentCard[]>, page: string) => cards[page]?.map(({ id }) => id);
  expect(ids(state.promos as never, 'offer')).toEqual(['promo']);
  expect(ids(state.banners as never, 'legacy')).toEqual(['banner']);
  expect(state.tips.map(({ id }) => id)).toEqual(['tip']);
});

const [major = 0, minor = 0] = packageManifest.version.split('.').map(Number);

test.each([
  [`${major}.${minor + 37}.0`, 1, '1', true],
  [`${major}.${minor + 37}.0`, '1', '1', false],
  [packageManifest.version, 1, '1', false],
  [`${major}.${minor + 37}.0`, 1, '999', false],
  [`${major}.${minor + 37}`, 1, '1', false],
  [undefined, 1, '1', false],
])('the lowest version %s with the switch %p and system %s', (version, force, system, needsUpdate) => {
  expect(deviceInfo.platformLevel).toBeLessThan(999);
  const start = reducer(undefined, { type: 'start' } as never);
  const state = {
    ...start,
    abtesting: { ...start.abtesting, override: { force_update_enabled: force as number } },
    app: {
      ...start.app,
      minimumVersions: { minimum_mobile_app_version_android: version, minimum_os_version_android: system },
    },
  };
  expect(selectIsAppNeedsUpdate(state)).toBe(needsUpdate);
});
