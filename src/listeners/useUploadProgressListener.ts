import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Store } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { UploadItem } from '@/core/records/uploadRecords';
import i18n from '@/i18n/i18n';
import { useAppNavigation } from '@/navigation/navigation';
import { mediaPicker } from '@/platform/mediaPicker';
import { toastsOf } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectUploadItems } from '@/state/selectors';
import type { UnpreparedJob } from '@/state/upload/uploadSlice';
import { requireUploader } from '@/workflows/upload/uploaderFactory';

const RESUME_DELAY = 1500;
/** No more, since it may be what the system has ended the application for. */
const MOST_TRIES = 3;

/** Prepares uploads for the signed-in user. */
export function useUploadProgressListener() {
  const navigation = useAppNavigation();
  useEffect(() => requireUploader().init(navigation), [navigation]);
  useResumeUploads();
}

function prepareAgain(
  { dispatch }: Store<RootState, Action>,
  { items, receivers, tries = 1 }: UnpreparedJob,
) {
  const reject = () => toastsOf(dispatch).fail(i18n.t('contents.uploadFailed'));
  if (tries === MOST_TRIES) {
    dispatch({ type: types.EXPORT_ASSETS_ERROR, payload: { error: 'given up' } });
    return reject();
  }
  function resolve({ exportedAssets }: { exportedAssets: UploadItem[] }) {
    if (exportedAssets.length < items.length) reject();
    if (exportedAssets.length === 0) return;
    dispatch({ type: types.UPLOAD_ITEMS, payload: { items: exportedAssets, ...receivers, reject } });
  }
  dispatch({ type: types.EXPORT_ASSETS, payload: { items, receivers, tries: tries + 1, resolve, reject } });
}

/**
 * A queue that outlived the application goes on, or is given up when its
 * files are gone; left alone it would refuse every later pick.
 */
export function useResumeUploads() {
  const store = useStore<RootState, Action>();
  const isConnected = useSelector(selectIsConnected);
  useEffect(() => {
    const state = store.getState();
    const { token } = state.user;
    if (!token || selectUploadItems(state).length === 0) return;
    const timer = setTimeout(() => {
      // One that has gone on without the screens may have ended by now.
      if (selectUploadItems(store.getState()).length === 0) return;
      requireUploader()
        .resume(token)
        .catch(() => undefined);
    }, RESUME_DELAY);
    return () => clearTimeout(timer);
  }, [store]);
  useEffect(() => {
    if (!isConnected || !store.getState().upload.unprepared) return;
    const timer = setTimeout(() => {
      const { unprepared } = store.getState().upload;
      if (unprepared && !mediaPicker.isExporting()) prepareAgain(store, unprepared);
    }, RESUME_DELAY);
    return () => clearTimeout(timer);
  }, [store, isConnected]);
}
