/*
 * Sends the requests about digital succession to the service with the session token and turns each
 * answer into store actions. Adding, updating and removing beneficiaries all end by asking for the
 * list again, on success as on failure, so the store follows what the service holds and not what
 * was sent. Removing them also cancels a waiting transfer first. Reading the transfer details can
 * end in a sign-out, when the session has expired and the token is still the one that was refused.
 * The bindings at the end tie the sagas to their action types.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'typed-redux-saga';
import { messageOf } from '@/api/failures';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Beneficiary } from '@/core/records/settingsRecords';
import { generalFailureText } from '@/i18n/failureText';
import { deviceInfo } from '@/platform/deviceInfo';
import { reportFault } from '@/platform/reportFault';
import { token } from '@/state/account/userSelectors';
import type { RootState } from '@/state/rootState';
import { latest, latestPer } from '../binding';
import { requestHandler } from '../requestHandler';
import { unlessDone } from '../unlessDone';

/**
 * Putting this only starts another load. The saga that puts it does not wait for the answer, so a
 * caller may hear of its success before the new list is in the store.
 */
const reloadBeneficiaries = { type: types.GET_BENEFICIARIES } as const;

export const getBeneficiaries = requestHandler('GET_BENEFICIARIES', {
  send: sessionToken => Lumora.digitalSuccession.getBeneficiaries(sessionToken),
  succeeded: response => ({ type: types.GET_BENEFICIARIES_SUCCESS, payload: response }),
  logged: 'get_beneficiaries',
  // Here hasError carries the text from messageOf, not a boolean.
  failed: error => ({ type: types.GET_BENEFICIARIES_ERROR, payload: { hasError: messageOf(error) } }),
});

/** Some records may be stored although another was refused, so the list is read again either way. */
function* refuse(type: (typeof types)['ADD_BENEFICIARY_ERROR' | 'UPDATE_BENEFICIARY_ERROR'], error: unknown) {
  reportFault(error);
  yield* put({ type: types.SHOW_TOAST_ERROR, payload: { text: generalFailureText(error) } });
  yield* put({ type, payload: { error } });
  yield* put(reloadBeneficiaries);
}

const namesOf = ({ firstName, lastName, email }: Beneficiary) =>
  [firstName, lastName, email].join(' ').toLowerCase();

/** Those whose response was lost are refused at the next try, as named already. */
const add = (sessionToken: string, beneficiaries: Beneficiary[]) =>
  unlessDone(Lumora.digitalSuccession.addBeneficiary(sessionToken, beneficiaries), async () => {
    // Asks the service and not the store, whose list may date from before the lost request.
    const { contacts } = await Lumora.digitalSuccession.getBeneficiaries(sessionToken);
    const stored = contacts.map(namesOf);
    // One missing beneficiary is enough for false: with two of three stored, the request does not
    // count as done.
    return beneficiaries.every(beneficiary => stored.includes(namesOf(beneficiary)));
  });

/**
 * The payload is the list itself, so the callbacks sit on the action and not in the payload.
 */
export function* addBeneficiaries(action: ActionOf<'ADD_BENEFICIARY'>): SagaIterator {
  try {
    const sessionToken = (yield* select(token)) ?? '';
    const response = yield* call(add, sessionToken, action.payload);
    yield* put({ type: types.ADD_BENEFICIARY_SUCCESS, payload: response });
    yield* put(reloadBeneficiaries);
    // Called after both puts, so the success is already in the store when the caller goes on.
    action.resolve?.();
  } catch (error) {
    yield* refuse(types.ADD_BENEFICIARY_ERROR, error);
    action.reject?.(error);
  }
}

/**
 * Looks for the key, not its value: a record with an id of undefined still counts as stored.
 */
const isStored = (beneficiary: Beneficiary) => Object.hasOwn(beneficiary, 'id');

export function* updateBeneficiaries(action: ActionOf<'UPDATE_BENEFICIARY'>): SagaIterator {
  // The screen hands over old and new records in one list. Of one with an id and one without, the
  // first is updated and the second is added.
  const stored = action.payload.filter(isStored);
  const added = action.payload.filter(beneficiary => !isStored(beneficiary));
  try {
    const sessionToken = (yield* select(token)) ?? '';
    // Runs even when every record is new and the list is empty. If it throws, the new records are
    // not sent at all.
    const responses = yield* call(Lumora.digitalSuccession.updateBeneficiary, sessionToken, stored);
    // A failure here comes after the updates were accepted, which is why the error path reads the
    // list again, too.
    if (added.length > 0) yield* call(add, sessionToken, added);
    // Holds the answers to the updates only; the added records reach the store through the reload.
    yield* put({ type: types.UPDATE_BENEFICIARY_SUCCESS, payload: responses });
    yield* put(reloadBeneficiaries);
    action.resolve?.();
  } catch (error) {
    yield* refuse(types.UPDATE_BENEFICIARY_ERROR, error);
    action.reject?.(error);
  }
}

/**
 * Without beneficiaries a transfer that one of them has asked for would still take place, and the screen may not
 * have heard of either.
 */
function* withdrawPlan(sessionToken: string, listed: Beneficiary[]) {
  const { details } = yield* call(Lumora.digitalSuccession.transferDetails, sessionToken);
  // Without details both values are undefined, and the cancelling is skipped.
  const { status, cancelToken } = details ?? {};
  if (status === 'waiting' && cancelToken) {
    // Has to come before the removal. If it fails, the error leaves this saga and no beneficiary
    // is removed.
    yield* call(Lumora.digitalSuccession.cancelTransfer, sessionToken, { cancelToken });
    // The rest may fail, and the connection with it.
    yield* put({ type: types.GET_TRANSFER_DETAILS_SUCCESS, payload: { details: {} } });
  }
  // An empty list from the caller means that the service is asked for the beneficiaries, not that
  // there is nothing to remove.
  const beneficiaries =
    listed.length > 0
      ? listed
      : (yield* call(Lumora.digitalSuccession.getBeneficiaries, sessionToken)).contacts;
  return yield* call(Lumora.digitalSuccession.removeBeneficiary, sessionToken, beneficiaries);
}

/** The transfer and some records may be gone although another was refused, so both are read again either way. */
export const removeBeneficiaries = requestHandler('DELETE_BENEFICIARY', {
  send: withdrawPlan,
  succeeded: responses => [
    { type: types.DELETE_BENEFICIARY_SUCCESS, payload: responses },
    reloadBeneficiaries,
    { type: types.GET_TRANSFER_DETAILS },
  ],
  failed: error => [
    { type: types.DELETE_BENEFICIARY_ERROR, payload: { error } },
    { type: types.SHOW_TOAST_ERROR, payload: { text: generalFailureText(error) } },
    reloadBeneficiaries,
    { type: types.GET_TRANSFER_DETAILS },
  ],
});

export function* getTransferDetails(): SagaIterator {
  // Kept for the comparison in the catch block, which has to know the token that this request was
  // sent with.
  const sessionToken = (yield* select(token)) ?? '';
  try {
    // Failures other than an expired session put no action, so the details already in the store
    // stay as they are.
    const response = yield* call(Lumora.digitalSuccession.transferDetails, sessionToken);
    yield* put({ type: types.GET_TRANSFER_DETAILS_SUCCESS, payload: response });
  } catch (error) {
    // A completed transfer deactivates the account and with it this session.
    if (messageOf(error) !== 'Your session has expired.') return;
    // The refused token may have been renewed meanwhile.
    if ((yield* select(token)) !== sessionToken) return;
    const loginInfo = yield* select((state: RootState) => state.user.loginInfo);
    const deviceId = loginInfo?.deviceId ?? (yield* call(deviceInfo.uniqueId));
    yield* put({ type: types.LOGOUT, payload: { deviceId } });
    // Comes last because a sign-out ends the sagas that still run, this one included; the device
    // id has to be out with LOGOUT before that.
    yield* put({ type: types.LOGOUT_SUCCESS });
  }
}

const cancelTransfer = requestHandler('CANCEL_TRANSFER', {
  send: (sessionToken, { cancelToken }) =>
    Lumora.digitalSuccession.cancelTransfer(sessionToken, { cancelToken }),
  succeeded: response => ({ type: types.CANCEL_TRANSFER_SUCCESS, payload: response }),
  failed: error => [
    { type: types.CANCEL_TRANSFER_ERROR, payload: { errorMessage: messageOf(error) } },
    { type: types.SHOW_TOAST_ERROR, payload: { text: error } },
  ],
});

const getBenefactors = requestHandler('GET_BENEFACTORS', {
  send: sessionToken => Lumora.digitalSuccession.getBenefactors(sessionToken),
  succeeded: response => ({ type: types.GET_BENEFACTORS_SUCCESS, payload: response }),
  failed: error => ({ type: types.GET_BENEFACTORS_ERROR, payload: { errorMessage: messageOf(error) } }),
});

const getAlbumsListDetails = requestHandler('GET_ALBUM_LIST', {
  send: sessionToken => Lumora.digitalSuccession.albumDetails(sessionToken),
  succeeded: response => ({ type: types.GET_ALBUM_LIST_SUCCESS, payload: response }),
  failed: error => ({ type: types.GET_ALBUM_LIST_ERROR, payload: { errorMessage: messageOf(error) } }),
});

const downloadAlbum = requestHandler('DOWNLOAD_ALBUM', {
  send: (sessionToken, { albumId }) => Lumora.digitalSuccession.downloadAlbum(sessionToken, { albumId }),
  succeeded: response => ({ type: types.DOWNLOAD_ALBUM_SUCCESS, payload: response }),
  failed: error => ({ type: types.DOWNLOAD_ALBUM_ERROR, payload: { errorMessage: messageOf(error) } }),
});

function* showActionSheet({ payload }: ActionOf<'SHOW_DS_ACTIONS'>): SagaIterator {
  yield* put({ type: types.SET_ACTIONSHEET_VISIBLITY, payload });
}

/**
 * The handlers that are not exported can be reached only through this list.
 */
export const digitalSuccessionBindings = [
  latest('GET_BENEFICIARIES', getBeneficiaries),
  latest('ADD_BENEFICIARY', addBeneficiaries),
  latest('UPDATE_BENEFICIARY', updateBeneficiaries),
  latest('DELETE_BENEFICIARY', removeBeneficiaries),
  latest('SHOW_DS_ACTIONS', showActionSheet),
  latest('GET_TRANSFER_DETAILS', getTransferDetails),
  latest('CANCEL_TRANSFER', cancelTransfer),
  latest('GET_BENEFACTORS', getBenefactors),
  latest('GET_ALBUM_LIST', getAlbumsListDetails),
  latestPer(['albumId'], 'DOWNLOAD_ALBUM', downloadAlbum),
];
