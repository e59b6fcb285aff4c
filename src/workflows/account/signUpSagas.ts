/*
 * Takes a visitor through joining: it checks whether an email or username is free, submits the
 * sign-up, loads the configuration and records acceptance of the terms. Password retrieval and the
 * archive state of an account are handled here too. Plain requests are described to requestHandler
 * by a send step and by the actions and answers for success and failure, while the availability
 * checks and getConfig are written out as generators. getConfig passes on to the terms request by
 * dispatching its action, and signUpBindings ties each handler to an action type and a concurrency
 * rule.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, retry, select } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { EVENT_SIGNUP } from '@/core/commonConstants';
import { RECENTLY_UNARCHIVED } from '@/core/featureConstants';
import { reportFault } from '@/platform/reportFault';

import { locale, token } from '@/state/account/userSelectors';
import { selectIsMobileOnboardingEnabled } from '@/state/settings/abTestingSelectors';
import { every, latest, latestByKey } from '../binding';
import { errorRecord } from '../errorRecord';
import { formError } from '../formError';
import { requestHandler } from '../requestHandler';
import { rejectCallback, resolveCallback } from '../sagaCallbacks';

const signUpSaga = requestHandler('SUBMIT_SIGNUP', {
  // The request is spread first, so the locale and createDefaultPlaylist worked out from the state
  // win over fields of the same name in it.
  send: (_token, request, state) =>
    Lumora.auth.signUp({
      ...request,
      locale: locale(state),
      // The getting-started list lets new users make their first playlist themselves.
      createDefaultPlaylist: !selectIsMobileOnboardingEnabled(state),
    }),
  succeeded: user => ({ type: types.SUBMIT_SIGNUP_SUCCESS, payload: { user } }),
  resolve: user => user,
  failed: error => ({ type: types.SUBMIT_SIGNUP_ERROR, payload: { error } }),
  reject: formError,
});

/** A check that fails must not keep anybody from signing up. */
function* answerAvailability(
  action: ActionOf<'CHECK_EMAIL_AVAILABILITY' | 'CHECK_USERNAME_AVAILABILITY'>,
  check: () => Promise<boolean>,
) {
  // Stays false when the check throws, so the caller is then resolved just as for a name that is
  // free.
  let isTaken = false;
  try {
    isTaken = yield* call(check);
  } catch (error) {
    // Counts as free.
    reportFault(error);
  }
  // A rejection means "taken" and carries no error, as a failed check never gets here as one.
  if (isTaken) rejectCallback(action);
  else resolveCallback(action);
}

/**
 * The service tells whether the address is used, so true is the bad news. The request is wrapped
 * in a function so that it starts inside the try of answerAvailability and its failure is caught
 * there.
 */
export function* checkEmailAvailability(action: ActionOf<'CHECK_EMAIL_AVAILABILITY'>): SagaIterator {
  yield* answerAvailability(action, () => Lumora.auth.checkEmailIsUsed(action.payload.email));
}

function* checkUsernameAvailability(action: ActionOf<'CHECK_USERNAME_AVAILABILITY'>): SagaIterator {
  yield* answerAvailability(action, () => Lumora.auth.checkUsernameIsUsed(action.payload.username));
}

const retrievePassword = requestHandler('RETRIEVE_PASSWORD', {
  send: (_token, { email }) => Lumora.auth.retrievePassword(email),
  succeeded: () => ({ type: types.RETRIEVE_PASSWORD_SUCCESS }),
  resolve: (_answer, { payload }) => payload,
  failed: error => ({ type: types.RETRIEVE_PASSWORD_ERROR, payload: { error } }),
});

/** The terms prompt and the welcome of a new user depend on this, so it is worth five attempts. */
export function* getConfig(action: ActionOf<'GET_CONFIG'>): SagaIterator {
  try {
    const sessionToken = (yield* select(token)) ?? '';
    // The pauses between tries last 3000 ms, so when all five fail the catch is reached after 12
    // seconds of waiting plus the time of the requests. The method is handed over detached and
    // must work without Lumora.auth as its `this`.
    const config = yield* retry(5, 3000, Lumora.auth.getConfig, sessionToken);
    if (action.payload?.event === EVENT_SIGNUP && !config.user_accepted_tnc) {
      // Only starts the acceptance. The put does not wait for the service, and a failure there is
      // reported by acceptTnCSaga, not by the catch below.
      yield* put({ type: types.ACCEPT_TNC_LICENSE, payload: { version: config.latest_tnc_version } });
    }
    yield* put({ type: types.GET_CONFIG_SUCCESS, payload: { config } });
    resolveCallback(action, config);
  } catch (error) {
    // The action carries an empty config in place of the error; the error itself goes to the
    // caller.
    yield* put({ type: types.GET_CONFIG_ERROR, payload: { config: {} } });
    rejectCallback(action, error);
  }
}

const acceptTnCSaga = requestHandler('ACCEPT_TNC_LICENSE', {
  send: (sessionToken, { version }) => Lumora.auth.acceptTnC(sessionToken, version),
  succeeded: () => ({ type: types.ACCEPT_TNC_LICENSE_SUCCESS }),
  resolve: response => response,
  failed: error => ({ type: types.ACCEPT_TNC_LICENSE_ERROR, payload: { error } }),
  reject: formError,
});

export const unarchiveAccount = requestHandler('UNARCHIVE_ACCOUNT', {
  send: sessionToken => Lumora.auth.unarchiveAccount(sessionToken),
  succeeded: response => [
    { type: types.SET_MOBILE_ONBOARDING, payload: [{ name: RECENTLY_UNARCHIVED, value: true }] },
    { type: types.UNARCHIVE_ACCOUNT_SUCCESS, payload: response },
  ],
  resolve: response => response,
  failed: error => ({ type: types.UNARCHIVE_ACCOUNT_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

export const getAccountArchiveStatusSaga = requestHandler('GET_ACCOUNT_ARCHIVE_STATUS', {
  send: sessionToken => Lumora.auth.getAccountArchiveStatus(sessionToken),
  succeeded: response => ({ type: types.GET_ACCOUNT_ARCHIVE_STATUS_SUCCESS, payload: response }),
  resolve: response => response,
  failed: error => ({ type: types.GET_ACCOUNT_ARCHIVE_STATUS_ERROR, payload: errorRecord(error) }),
  reject: errorRecord,
});

/**
 * The checks run side by side because each caller waits for its own answer. A GET_CONFIG gives way
 * only to a newer one with the same key, so one without a key goes through all its attempts.
 */
export const signUpBindings = [
  latest('SUBMIT_SIGNUP', signUpSaga),
  every('CHECK_EMAIL_AVAILABILITY', checkEmailAvailability),
  every('CHECK_USERNAME_AVAILABILITY', checkUsernameAvailability),
  latest('RETRIEVE_PASSWORD', retrievePassword),
  latestByKey('GET_CONFIG', getConfig),
  latest('ACCEPT_TNC_LICENSE', acceptTnCSaga),
  latest('UNARCHIVE_ACCOUNT', unarchiveAccount),
  latest('GET_ACCOUNT_ARCHIVE_STATUS', getAccountArchiveStatusSaga),
];
