/*
 * Loads the signed-in user's profile, configuration and features, saves profile changes and
 * deletes the account. The profile is the centre: getProfile fetches it, adds the notification
 * status of the phone, and passes the result to the share extension, analytics, the state and the
 * caller before syncLanguage settles the language. refreshProfile stands in front of it for
 * GET_USER_PROFILE and shares the variable outdatedFor with syncLanguage, so that a language
 * change still owed to the phone survives a cancelled request. The other requests go through
 * requestHandler.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'typed-redux-saga';
import { shareFlag } from '@/api/accessToken';
import { expectSignOut } from '@/api/callApi';
import { Lumora } from '@/api/lumora';
import { getFeatureFlag } from '@/core/account/accountFeatures';
import type { Action, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { StorageUsage, UserProfile } from '@/core/records/accountRecords';
import i18n from '@/i18n/i18n';
import { languageCodeToLocale, localeToLanguageCode } from '@/i18n/languageList';
import { analytics } from '@/platform/analytics';
import { deviceInfo } from '@/platform/deviceInfo';
import { permissions } from '@/platform/permissions';
import { languageCode, notificationStatus, token, username } from '@/state/account/userSelectors';
import { selectIsLocaleSpanishEnabled } from '@/state/settings/abTestingSelectors';
import { every, latest, latestByKey } from '../binding';
import { requestHandler } from '../requestHandler';
import { rejectCallback, resolveCallback } from '../sagaCallbacks';
import { languageEdition } from '../settings/settingsSagas';

type ProfileAction = ActionOf<'GET_USER_PROFILE' | 'GET_USER_PROFILE_RESOLVER' | 'GET_USER_USAGE'>;

/**
 * Both amounts are compared as numbers, so '900' of '1000' is not full, although it would be as
 * text. Equal amounts count as full. When either is undefined, Number gives NaN, the comparison
 * fails and storageFull is false.
 */
function storageUsage({ stats, permissions: granted }: UserProfile): StorageUsage {
  const storage = stats?.storage;
  const totalStorage = granted?.max_storage;
  return { storage, totalStorage, storageFull: Number(storage) >= Number(totalStorage) };
}

/** The share extension refuses uploads by these two. */
function informShareExtension(profile: UserProfile) {
  const { storage, totalStorage, storageFull } = storageUsage(profile);
  // When storage is full the flag holds the used amount, not 'true'. The extra test of
  // totalStorage matters for a numeric limit of 0: storageUsage calls 0 of 0 full, yet the flag
  // becomes 'false'.
  shareFlag('isfullstorage', totalStorage && storageFull ? String(storage) : 'false');
  // Going through String lets both the boolean true and the text 'true' count as accepted; a
  // missing value does not.
  shareFlag('termsofservice', String(profile.user_accepted_tnc) === 'true' ? 'true' : '');
}

function describeUser(profile: UserProfile, fontScale: number) {
  const { stats } = profile;
  const yesOrNo = (value: unknown) => (value ? 'yes' : 'no');
  // Missing counts are reported as 0. Without stats, Number(undefined) is NaN, which is not above
  // 0, so frame_owner becomes 'no'.
  analytics.firebaseProps({
    notifs_enabled: yesOrNo(profile.notificationStatus),
    frame_owner: yesOrNo(Number(stats?.paired_frames) > 0),
    user_font_size: fontScale,
    user_country: profile.country ?? '',
    user_language: profile.locale ?? 'en_US',
    count_total_photos: stats?.photos ?? 0,
    count_total_videos: stats?.videos ?? 0,
    count_friends: stats?.friends ?? 0,
    count_paired_frames: stats?.paired_frames ?? 0,
    usage_storage: stats?.storage ?? '',
    date_signup: profile.signup_date ?? '',
    user_profileid: profile.user_profile_id ?? '',
  });
}

/** Whose phone has yet to take the language of the account. */
let outdatedFor: string | undefined;

/**
 * After a sign-in the account takes the language of this device; later the device follows the account. A profile that
 * was on its way during a change may name either language; `edition` is the one from before it was asked for.
 */
function* syncLanguage(event: string | undefined, profile: UserProfile, edition: number | undefined) {
  const isSpanishOffered = yield* select(selectIsLocaleSpanishEnabled);
  if (event === 'login') {
    // The language goes to the account as a locale, and the code for the device is then derived
    // from that same locale, so both settings come from one value.
    const locale = languageCodeToLocale(yield* select(languageCode), isSpanishOffered);
    yield* put({ type: types.SUBMIT_CHANGE_USER_SETTINGS, payload: { data: { locale } } });
    const code = localeToLanguageCode(locale, isSpanishOffered);
    yield* put({ type: types.SET_LANGUAGE_SETTING, payload: { locale: code } });
  } else if (event === 'update' && edition !== undefined && edition === languageEdition()) {
    // Cleared only once the profile is known to be usable. If the edition was 4 when the request
    // began and is 5 now, this branch is skipped, outdatedFor stays set and a later refresh tries
    // again.
    outdatedFor = undefined;
    const code = localeToLanguageCode(profile.locale, isSpanishOffered);
    yield* put({ type: types.SET_LANGUAGE_SETTING, payload: { locale: code } });
  }
}

/** A phone that cannot tell is no reason to go without a profile. */
const areNotificationsAllowed = (lastKnown: boolean | undefined) =>
  permissions.checkNotifications().then(
    status => status === 'granted',
    () => lastKnown ?? false,
  );

/**
 * With checkUserStorage the caller gets the storage figures in place of the profile. The caller is
 * answered before the language is settled, so it does not wait for that.
 */
export function* getProfile(action: ProfileAction): SagaIterator {
  const { event, checkUserStorage } = action.payload ?? {};
  // Has to be read before the request: a change of language during the request shows only if this
  // reading is older than it.
  const edition = languageEdition();
  try {
    const response = yield* call(Lumora.user.getProfile, (yield* select(token)) ?? '');
    // Without this, a profile lacking stats would go through as a user with no photos, friends or
    // frames, since describeUser fills the gaps with 0. It takes the failure path instead.
    if (!response.stats) throw new Error(i18n.t('common.errorOccured'));
    // The old status is needed twice: as the answer when the phone cannot tell, and to notice a
    // change worth logging.
    const wasNotified = yield* select(notificationStatus);
    const fontScale = yield* call(deviceInfo.fontScale);
    const isNotified = yield* call(areNotificationsAllowed, wasNotified);
    const isFrameOwner = Number(response.stats.paired_frames) > 0;
    const profile = { ...response, notificationStatus: isNotified };
    informShareExtension(profile);
    if (profile.notificationStatus !== wasNotified) {
      analytics.logEvent(wasNotified ? 'notifs_change_disabled' : 'notifs_change_enabled');
    }
    describeUser(profile, fontScale);
    yield* put({ type: types.GET_USER_PROFILE_SUCCESS, payload: { profile } });
    yield* put({ type: types.SET_LOCATION_SETTING, payload: { location: profile.country } });
    resolveCallback(action, checkUserStorage ? storageUsage(profile) : { profile });
    if (event === 'login' && isFrameOwner) yield* put({ type: types.HIDE_ADDPHOTO_TUTORIAL });
    yield* syncLanguage(event, profile, edition);
  } catch (error) {
    yield* put({ type: types.GET_USER_PROFILE_ERROR, payload: { error } });
    rejectCallback(action, error);
  }
}

/** A request may end one that came after a change of the account; then it takes the language in its place. */
function* refreshProfile(action: ActionOf<'GET_USER_PROFILE'>): SagaIterator {
  const { payload } = action;
  const person = (yield* select(username)) ?? '';
  // Remembered by name, so that it holds for this account only. Say an 'update' for ann is ended
  // by a plain refresh: outdatedFor is still ann, and the plain one runs as an 'update'. After bob
  // signs in the names differ, and his refresh gets no event.
  if (payload?.event === 'update') outdatedFor = person;
  const event = payload?.event ?? (outdatedFor === person ? 'update' : undefined);
  // Both spreads keep whatever else the caller put into the action; only the event is filled in.
  yield* getProfile({ ...action, payload: { ...payload, event } });
}

const setProfile = requestHandler('SET_USER_PROFILE', {
  send: (sessionToken, { profile }) => Lumora.user.setProfile(sessionToken, profile),
  // The state gets the profile as it was sent, not the service's response, which goes to the
  // caller.
  succeeded: (_response, { payload }) => ({
    type: types.SET_USER_PROFILE_SUCCESS,
    payload: { profile: payload.profile },
  }),
  resolve: response => ({ response }),
  failed: error => ({ type: types.SET_USER_PROFILE_ERROR, payload: { error } }),
});

/** An account that lost the feature must not go on showing its gifts. */
const noGifts: Action[] = [
  { type: types.GET_GIFT_INVITES_SUCCESS, payload: { giftInvites: [] } },
  { type: types.GET_GIFTS_SUCCESS, payload: { gifts: [] } },
];

export const getUserConfig = requestHandler('GET_USER_CONFIG', {
  send: sessionToken => Lumora.user.getUserConfig(sessionToken),
  // The flag is looked up in the config that has just arrived, not in the state, so the answer
  // that takes the feature away also empties the gift lists.
  succeeded: config => [
    { type: types.GET_USER_CONFIG_SUCCESS, payload: { config } },
    ...(getFeatureFlag('gifting', config) ? [] : noGifts),
  ],
  resolve: config => ({ config }),
  failed: error => ({ type: types.GET_USER_CONFIG_ERROR, payload: { error } }),
});

const getAllUserFeatures = requestHandler('GET_ALL_USER_FEATURES', {
  send: sessionToken => Lumora.user.getAllUserFeatures(sessionToken),
  succeeded: allFeatures => ({ type: types.GET_ALL_USER_FEATURES_SUCCESS, payload: { allFeatures } }),
  resolve: allFeatures => ({ allFeatures }),
  failed: error => ({ type: types.GET_ALL_USER_FEATURES_ERROR, payload: { error } }),
});

/** The password only confirms the wish; a success signs the user out and answers nobody. */
export const deleteAccountSaga = requestHandler('DELETE_USER_ACCOUNT', {
  send: async (sessionToken, { userProfileId, password }) => {
    const response = await Lumora.user.deleteAccount(sessionToken, userProfileId, password);
    // Reached only when the service has accepted the deletion, as a failure leaves send at the
    // await above. It comes before the one-second pause, so the sign-out is already expected
    // during that second.
    expectSignOut();
    await new Promise(next => setTimeout(next, 1000));
    return response;
  },
  succeeded: response => [
    { type: types.DELETE_USER_ACCOUNT_SUCCESS, payload: { response } },
    { type: types.LOGOUT_SUCCESS },
  ],
  failed: error => ({ type: types.DELETE_USER_ACCOUNT_ERROR, payload: { error } }),
});

/**
 * Three actions lead to getProfile, but only GET_USER_PROFILE passes through refreshProfile. The
 * other two therefore never pick up a pending language change; they touch the language only if
 * their own payload names an event.
 */
export const userBindings = [
  latest('GET_USER_PROFILE', refreshProfile),
  latestByKey('GET_USER_PROFILE_RESOLVER', getProfile),
  latest('GET_USER_USAGE', getProfile),
  latest('SET_USER_PROFILE', setProfile),
  latestByKey('GET_USER_CONFIG', getUserConfig),
  every('GET_ALL_USER_FEATURES', getAllUserFeatures),
  latest('DELETE_USER_ACCOUNT', deleteAccountSaga),
];
