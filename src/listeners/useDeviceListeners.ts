import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import * as types from '@/core/actionTypes';
import { readContentCards } from '@/core/notifications/readContentCards';
import { analytics } from '@/platform/analytics';
import { appGroupPrefs } from '@/platform/appGroupPrefs';
import { marketing } from '@/platform/marketing';
import { mediaPicker } from '@/platform/mediaPicker';
import { memoryWarnings } from '@/platform/memoryWarnings';
import { isIOS } from '@/platform/os';
import { optimizeUpload } from '@/state/account/userSelectors';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';

export function useContentCardsListener() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const unsubscribe = marketing.subscribeToContentCards(({ cards }) =>
      dispatch({ type: types.UPDATE_BRAZE_CONTENT_CARDS, payload: readContentCards(cards ?? []) }),
    );
    marketing.requestContentCardsRefresh();
    return unsubscribe;
  }, [dispatch]);
}

export function useMemoryWarningListener() {
  useEffect(() => memoryWarnings.subscribe(() => analytics.logEvent('mem_low')), []);
}

/** Counts videos that had to be fetched from the cloud library of an iPhone. */
export function useImagePickerListener() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  useEffect(() => {
    if (!isIOS) return;
    const subscription = mediaPicker.addListener('didSelectVideoICloud', () => {
      if (!store.getState().analytics.hasSentEvent?.photoLibraryCloudStorage) {
        analytics.logEvent('photo_library_icloud_storage');
        dispatch({ type: types.ADD_TRACK_CLOUD_PHOTO_LIBRARY, payload: { photoLibraryCloudStorage: true } });
      }
      analytics.logEvent('icloud_video_upload');
    });
    return () => subscription.remove();
  }, [dispatch, store]);
}

/** The share extension reads from here whether to scale photos down. */
export function useOptimizedUploadListener() {
  const isOptimized = useSelector(optimizeUpload);
  useEffect(() => {
    if (isIOS) appGroupPrefs.set('zyrSettings.settings.resolution', isOptimized);
  }, [isOptimized]);
}
