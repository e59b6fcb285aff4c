/*
 * Serves the share extension in three requests: reading the shared images, checking access to the
 * storage, and reading the stored credentials. Each saga reports twice, to the store by an action
 * and to the caller by the callbacks of the action. A granted permission starts the credentials
 * request by itself, except on iOS, where the permission saga succeeds at once and does not ask
 * for them.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'typed-redux-saga';
import { Lumora } from '@/api/lumora';
import type { ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import { storagePermissionCheck } from '@/navigation/permissionHelpers';
import { analytics } from '@/platform/analytics';
import { config } from '@/platform/appConfig';
import { isIOS } from '@/platform/os';
import { secureStore } from '@/platform/secureStore';
import { latest } from '../binding';
import { rejectCallback, resolveCallback } from '../sagaCallbacks';

function* getShareExtensionData(action: ActionOf<'GET_SHARE_EXT_DATA'>): SagaIterator {
  const { maxItem } = config.shareExtension;
  try {
    const data = yield* call(Lumora.shareExtension.getData, action.payload.options);
    const shared = data.images ?? [];
    if (shared.length === 0) {
      // Nothing shared counts as a failure for the caller, who gets the data as it came; no error
      // action is put.
      rejectCallback(action, data);
      return;
    }
    analytics.logEvent('share_extension', { count: shared.length });
    // The store gets the first `maxItem` images. The caller gets the rest as `extraImages`: with a
    // limit of 10 and 12 shared, that is the last 2.
    const images = shared.slice(0, maxItem);
    const { fileProvider } = data;
    yield* put({ type: types.GET_SHARE_EXT_DATA_SUCCESS, payload: { images, fileProvider } });
    resolveCallback(action, { ...data, extraImages: shared.slice(maxItem), maxItem });
  } catch (error) {
    yield* put({ type: types.GET_SHARE_EXT_DATA_ERROR, payload: { error } });
    rejectCallback(action, { error });
  }
}

/** The status as a text, whether access was given or not. */
async function storageStatus() {
  try {
    return await storagePermissionCheck();
  } catch (refusal) {
    // A refusal arrives as a thrown text and becomes an ordinary status. Anything else thrown is a
    // real failure and goes on to the saga's catch.
    if (typeof refusal === 'string') return refusal;
    throw refusal;
  }
}

function* requestStoragePermission(action: ActionOf<'GET_SHARE_EXT_PERMISSION'>): SagaIterator {
  try {
    if (isIOS) {
      resolveCallback(action);
      yield* put({ type: types.GET_SHARE_EXT_PERMISSION_SUCCESS, payload: {} });
      return;
    }
    const granted = yield* call(storageStatus);
    // Limited access is enough. Any other status rejects with that status and leaves the store
    // untouched.
    if (granted !== 'granted' && granted !== 'limited') {
      rejectCallback(action, { granted });
      return;
    }
    // This only starts the request; the permission succeeds without waiting for the credentials.
    yield* put({ type: types.GET_SHARE_EXT_AUTH });
    resolveCallback(action, { granted });
    yield* put({ type: types.GET_SHARE_EXT_PERMISSION_SUCCESS, payload: { granted } });
  } catch (error) {
    rejectCallback(action, { error });
    yield* put({ type: types.GET_SHARE_EXT_PERMISSION_ERROR, payload: { error } });
  }
}

/** The credentials go to the caller only; the state must not hold them. */
function* verifyUserAuth(action: ActionOf<'GET_SHARE_EXT_AUTH'>): SagaIterator {
  try {
    const credentials = yield* call(secureStore.getGeneric);
    resolveCallback(action, { credentials, storageAccess: true });
    const payload = { storageAccess: true, meta: { loading: true, error: '' } };
    yield* put({ type: types.SET_SHARE_EXT, payload });
  } catch (error) {
    rejectCallback(action, error);
    yield* put({ type: types.GET_SHARE_EXT_AUTH_ERROR, payload: { error } });
  }
}

export const shareExtensionBindings = [
  latest('GET_SHARE_EXT_DATA', getShareExtensionData),
  latest('GET_SHARE_EXT_PERMISSION', requestStoragePermission),
  latest('GET_SHARE_EXT_AUTH', verifyUserAuth),
];
