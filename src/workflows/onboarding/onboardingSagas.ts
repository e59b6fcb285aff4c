/*
 * Loads and stores what the user has already been shown: single user details, the tips for shared
 * frames, the mobile onboarding flags and the introduction to e-mail senders. A user detail is one
 * value under a name, while the tips and the flags are records written whole, so a change to one
 * entry must carry the others along. For the tips the others come from the state, for the mobile
 * flags from a fresh read of the service. Results go to the store as success or error actions.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { MobileOnboardingFlags, SharedFrameTips } from '@/core/records/onboardingRecords';
import type { RootState } from '@/state/rootState';
import { every, latest, latestPer, queued } from '../binding';
import { errorRecord } from '../errorRecord';
import { newest } from '../newestLists';
import { requestHandler } from '../requestHandler';

/** The user detail that says whether the approval of e-mail senders was introduced. */
const EMAIL_INTRO = 'email_photo_intro';

const getUserOnboarding = requestHandler('GET_USER_ONBOARDING', {
  // The response is a record keyed by detail name, so the value is picked with the name that was
  // asked for: asking for 'a' and getting { a: 'true' } yields 'true'.
  send: async (token, { name }) => (await Lumora.user.getUserDetail(token, name))[name],
  // The response holds the value alone; name, feature and element are copied from the request so
  // that the success action says what the value belongs to.
  succeeded: (value, { payload: { name, feature, element } }) => ({
    type: types.GET_USER_ONBOARDING_SUCCESS,
    payload: { name, feature, element, value },
  }),
  resolve: value => value,
  failed: error => ({ type: types.GET_USER_ONBOARDING_ERROR, payload: errorRecord(error) }),
});

const setUserOnboarding = requestHandler('SET_USER_ONBOARDING', {
  send: (token, { name, value }) => Lumora.user.setUserDetail(token, { name, value }),
  // The value reported is the one that was sent; the service's answer is ignored.
  succeeded: (_answer, { payload: { name, feature, element, value } }) => ({
    type: types.SET_USER_ONBOARDING_SUCCESS,
    payload: { name, feature, element, value },
  }),
  failed: error => ({ type: types.SET_USER_ONBOARDING_ERROR, payload: errorRecord(error) }),
});

const getSharedFrameOnboarding = requestHandler('GET_SHARED_FRAME_ONBOARDING', {
  send: token => Lumora.onboarding.getSharedFrameOnboarding(token),
  succeeded: tips => ({ type: types.GET_SHARED_FRAME_ONBOARDING_SUCCESS, payload: tips }),
  // The failure is reported without its cause.
  failed: () => ({ type: types.GET_SHARED_FRAME_ONBOARDING_ERROR }),
});

/** The record is written whole, so the other tip goes along as this device knows it. */
function tipsWith(closed: SharedFrameTips, { onboarding, user }: RootState): SharedFrameTips {
  // Tips are kept by tip and then by username, so what another account closed on this device does
  // not count. A tip or user without an entry gives undefined.
  const known = (tip: string) => onboarding.sharedFrame[tip]?.[user.username ?? ''] as boolean | undefined;
  // The tip being closed is spread last and wins over what was known: closing frameShare while it
  // is known as false, with assignPlaylist known as true, sends true for both.
  return { frameShare: known('frameShare'), assignPlaylist: known('assignPlaylist'), ...closed };
}

export const hideSharedFrameShareOnboarding = requestHandler('HIDE_SHARED_FRAME_SHARE_ONBOARDING', {
  send: (token, _payload, state) =>
    Lumora.onboarding.setSharedFrameOnboarding(token, tipsWith({ frameShare: true }, state)),
  // No payload is needed, as the action type alone says which tip was closed.
  succeeded: () => ({ type: types.HIDE_SHARED_FRAME_SHARE_ONBOARDING_SUCCESS }),
  failed: () => ({ type: types.HIDE_SHARED_FRAME_SHARE_ONBOARDING_ERROR }),
});

const hideSharedFrameAssignPlaylistOnboarding = requestHandler(
  'HIDE_SHARED_FRAME_ASSIGN_PLAYLIST_ONBOARDING',
  {
    send: (token, _payload, state) =>
      Lumora.onboarding.setSharedFrameOnboarding(token, tipsWith({ assignPlaylist: true }, state)),
    succeeded: () => ({ type: types.HIDE_SHARED_FRAME_ASSIGN_PLAYLIST_ONBOARDING_SUCCESS }),
    failed: () => ({ type: types.HIDE_SHARED_FRAME_ASSIGN_PLAYLIST_ONBOARDING_ERROR }),
  },
);

const getMobileOnboarding = requestHandler('GET_MOBILE_ONBOARDING', {
  send: newest.onboarding,
  succeeded: flags => ({ type: types.GET_MOBILE_ONBOARDING_SUCCESS, payload: flags }),
  failed: () => ({ type: types.GET_MOBILE_ONBOARDING_ERROR }),
});

/** The service keeps one record, so a change reads it, lays the new flags over it and writes it back. */
export const setMobileOnboarding = requestHandler('SET_MOBILE_ONBOARDING', {
  // Reading and writing are two requests. If two runs overlapped, both could start from the same
  // record, and the later write would drop the flags of the earlier one.
  *send(token, entries) {
    const stored = yield* call(Lumora.onboarding.getMobileOnboarding, token);
    // Spreading into a new object leaves the response untouched and gives an empty record when
    // nothing is stored.
    const flags: MobileOnboardingFlags = { ...stored };
    // Entries that are not an array count as none, and the record is then written back as it was
    // read. A missing value means true, but an explicit false is kept: [{ name: 'a' }, { name:
    // 'b', value: false }] sets a to true and b to false.
    for (const { name, value } of Array.isArray(entries) ? entries : []) flags[name] = value ?? true;
    yield* call(Lumora.onboarding.setMobileOnboarding, token, flags);
    // The merged record is returned, so the success action carries the older flags as well as the
    // changed ones.
    return flags;
  },
  succeeded: flags => ({ type: types.SET_MOBILE_ONBOARDING_SUCCESS, payload: flags }),
  failed: () => ({ type: types.SET_MOBILE_ONBOARDING_ERROR }),
});

const getEmailShieldIntroDetail = requestHandler('GET_EMAIL_SHIELD_INTRO_DETAIL', {
  send: async token => (await Lumora.user.getUserDetail(token, EMAIL_INTRO))[EMAIL_INTRO],
  succeeded: value => ({ type: types.GET_EMAIL_SHIELD_INTRO_DETAIL_SUCCESS, payload: value }),
  resolve: value => value,
  failed: error => ({ type: types.GET_EMAIL_SHIELD_INTRO_DETAIL_ERROR, payload: error }),
});

const storeIntroDone = requestHandler('SET_EMAIL_SHIELD_INTRO_DONE', {
  // The detail is stored as the text 'true', not as a boolean.
  send: token => Lumora.user.setUserDetail(token, { name: EMAIL_INTRO, value: 'true' }),
  succeeded: () => ({ type: types.SET_EMAIL_SHIELD_INTRO_DONE_SUCCESS }),
  failed: error => ({ type: types.SET_EMAIL_SHIELD_INTRO_DONE_ERROR, payload: error }),
});

/** The introduction is over at once, whatever becomes of the request. */
function* setEmailShieldIntroDone(action: ActionOf<'SET_EMAIL_SHIELD_INTRO_DONE'>): SagaIterator {
  // This goes out before the request starts, so a refusal cannot hold it back. The request then
  // runs within this same saga and reports its own result.
  yield* put({ type: types.INITIALIZE_ONBOARDING, payload: { feature: 'emailShield' } });
  yield* storeIntroDone(action);
}

export const onboardingBindings = [
  latestPer(['name', 'feature', 'element'], 'GET_USER_ONBOARDING', getUserOnboarding),
  latestPer(['name', 'feature', 'element'], 'SET_USER_ONBOARDING', setUserOnboarding),
  latest('GET_SHARED_FRAME_ONBOARDING', getSharedFrameOnboarding),
  latest('HIDE_SHARED_FRAME_SHARE_ONBOARDING', hideSharedFrameShareOnboarding),
  latest('HIDE_SHARED_FRAME_ASSIGN_PLAYLIST_ONBOARDING', hideSharedFrameAssignPlaylistOnboarding),
  latest('GET_MOBILE_ONBOARDING', getMobileOnboarding),
  queued('SET_MOBILE_ONBOARDING', setMobileOnboarding),
  every('GET_EMAIL_SHIELD_INTRO_DETAIL', getEmailShieldIntroDetail),
  latest('SET_EMAIL_SHIELD_INTRO_DONE', setEmailShieldIntroDone),
];
