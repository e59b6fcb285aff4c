import type { SagaIterator } from 'redux-saga';
import { call, put, select, spawn } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { AccountChange } from '@/core/records/settingsRecords';
import { analytics } from '@/platform/analytics';
import { reportFault } from '@/platform/reportFault';
import { token } from '@/state/account/userSelectors';
import type { RootState } from '@/state/rootState';
import { latest, latestBy, latestByKey } from '../binding';
import { inTurn } from '../inTurn';
import { newest } from '../newestLists';
import { requestHandler } from '../requestHandler';
import { rejectCallback, resolveCallback } from '../sagaCallbacks';
import { unlessDone } from '../unlessDone';

export const getSettings = requestHandler('GET_SETTINGS', {
  send: newest.settings,
  succeeded: settings => ({ type: types.GET_SETTINGS_SUCCESS, payload: { settings } }),
  failed: error => ({ type: types.GET_SETTINGS_ERROR, payload: { error } }),
});

/** The switch must never show a protection that is off, so a refusal puts it back. */
function* watchEmailShield(accepted: Promise<void>): SagaIterator {
  try {
    yield* call(() => accepted);
  } catch (failure) {
    const emailShield = yield* select((state: RootState) => state.settings.confirmedEmailShield);
    yield* put({ type: types.SET_SETTINGS_SUCCESS, payload: { settings: { emailShield } } });
    yield* put({ type: types.SHOW_TOAST_ERROR, payload: { text: failure } });
    // An earlier change, whose response nobody waited for any more, may have been accepted.
    yield* put({ type: types.GET_SETTINGS });
  }
}

/** The approval of e-mail senders is no setting of the allow list; it has a request of its own. */
function* switchEmailShield(status: boolean) {
  let response: { resolve: () => void; reject: (reason?: unknown) => void } | undefined;
  const accepted = new Promise<void>((resolve, reject) => {
    response = { resolve, reject };
  });
  // Goes on when a later change of another setting ends this handler.
  yield* spawn(watchEmailShield, accepted);
  yield* put({ type: types.SET_EMAIL_SHIELD_STATUS, payload: { status, ...response } });
  analytics.logEvent(status ? 'emailed_photos_shield_on' : 'emailed_photos_shield_off');
}

export function* setSettings(action: ActionOf<'SET_SETTINGS'>): SagaIterator {
  const { settings } = action.payload;
  try {
    if (settings.emailShield === undefined) {
      const sessionToken = (yield* select(token)) ?? '';
      yield* call(inTurn, 'allow list', () => Lumora.settings.setSettings(sessionToken, settings));
      yield* put({ type: types.SET_SETTINGS_SUCCESS, payload: { settings } });
    } else {
      yield* switchEmailShield(settings.emailShield);
      yield* put({ type: types.SET_SETTINGS_SUCCESS, payload: { settings, isPending: true } });
    }
    resolveCallback(action);
  } catch (error) {
    reportFault(error);
    yield* put({ type: types.SET_SETTINGS_ERROR, payload: { error } });
    rejectCallback(action);
  }
}

const languageChanges = { begun: 0, ended: 0 };

/** Another one after each change of language; none while a new language is on its way to the service. */
export const languageEdition = () =>
  languageChanges.begun === languageChanges.ended ? languageChanges.ended : undefined;

/** A password cannot be looked up, and the page for the e-mail address looks for itself. */
async function hasTaken(sessionToken: string, change: AccountChange) {
  const profile = await Lumora.user.getProfile(sessionToken);
  const held: Record<string, unknown> = {
    firstName: profile.first_name,
    lastName: profile.last_name,
    country: profile.country,
    locale: profile.locale,
  };
  return Object.entries(change).every(([field, value]) => held[field] === value);
}

export const changeUserSettings = requestHandler('SUBMIT_CHANGE_USER_SETTINGS', {
  send: async (sessionToken, { data }) => {
    const count = data.locale ? 1 : 0;
    languageChanges.begun += count;
    try {
      return await unlessDone(
        inTurn('account', () => Lumora.settings.changeUserSettings(sessionToken, { data })),
        () => hasTaken(sessionToken, data),
      );
    } finally {
      languageChanges.ended += count;
    }
  },
  succeeded: (_answer, { payload }) => {
    const { password, ...data } = payload.data;
    return [
      { type: types.SUBMIT_CHANGE_USER_SETTINGS_SUCCESS, payload: { data } },
      { type: types.GET_USER_PROFILE },
    ];
  },
  failed: error => ({ type: types.SUBMIT_CHANGE_USER_SETTINGS_FAIL, payload: { error } }),
});

const getSystemFeatures = requestHandler('GET_SYSTEM_FEATURES', {
  send: () => Lumora.settings.getSystemFeatures(),
  succeeded: settings => ({ type: types.GET_SYSTEM_FEATURES_SUCCESS, payload: { settings } }),
  failed: error => ({ type: types.GET_SYSTEM_FEATURES_ERROR, payload: { error } }),
});

const changedFields = ({ payload }: ActionOf<'SUBMIT_CHANGE_USER_SETTINGS'>) =>
  Object.keys(payload.data).sort().join();

export const settingsBindings = [
  latest('GET_SETTINGS', getSettings),
  // By field: the save of one setting must not drop the response to that of another.
  latestByKey('SET_SETTINGS', setSettings),
  // The same: name, country and language are changed side by side.
  latestBy(changedFields, 'SUBMIT_CHANGE_USER_SETTINGS', changeUserSettings),
  latest('GET_SYSTEM_FEATURES', getSystemFeatures),
];
