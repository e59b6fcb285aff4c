import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { selectUploadItems } from '@/state/selectors';
import { requireUploader } from '@/workflows/upload/uploaderFactory';

const RESUME_DELAY = 1500;

/** Prepares uploads for the signed-in user. */
export function useUploadProgressListener() {
  const navigation = useAppNavigation();
  useEffect(() => requireUploader().init(navigation), [navigation]);
  useResumeUploads();
}

/**
 * A queue that outlived the application goes on, or is given up when its
 * files are gone; left alone it would refuse every later pick.
 */
export function useResumeUploads() {
  const store = useStore<RootState>();
  useEffect(() => {
    const state = store.getState();
    const { token } = state.user;
    if (!token || selectUploadItems(state).length === 0) return;
    const timer = setTimeout(
      () =>
        requireUploader()
          .resume(token)
          .catch(() => undefined),
      RESUME_DELAY,
    );
    return () => clearTimeout(timer);
  }, [store]);
}
