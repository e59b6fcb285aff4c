/*
 * Initialises the uploader with the app's navigation when the calling component mounts, then on
 * iOS schedules one retry of the upload queue if the store already holds a token and queued items.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useAppNavigation } from '@/navigation/navigation';
import { isIOS } from '@/platform/os';
import { uploadEngine } from '@/platform/uploadEngine';
import type { RootState } from '@/state/rootState';
import { selectUploadItems } from '@/state/selectors';
import { requireUploader } from '@/workflows/upload/uploaderFactory';

const RESUME_DELAY = 1500;

/** Prepares uploads for the signed-in user; an iPhone goes on with a job that ended with the application. */
export function useUploadProgressListener() {
  const navigation = useAppNavigation();
  const store = useStore<RootState>();
  useEffect(() => {
    requireUploader().init(navigation);
    // Read once and not subscribed to, so items queued later do not schedule a retry here.
    const state = store.getState();
    const { token } = state.user;
    if (!isIOS || !token || selectUploadItems(state).length === 0) return;
    const timer = setTimeout(() => uploadEngine.retryUpload({ token }).catch(() => undefined), RESUME_DELAY);
    // Unmounting within the 1.5 seconds cancels the retry.
    return () => clearTimeout(timer);
  }, [navigation, store]);
}
