import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/core/actionTypes';
import { unlessReplaced } from '@/core/replaced';
import { generalFailureText } from '@/i18n/failureText';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { saySignInEnded } from '../shared/saySignInEnded';

/** The categories cost 27 requests, but the URLs that they bring are good for an hour only. */
const CATEGORIES_LAST_MS = 50 * 60_000;

/** Loads what the Google account offers once its sign-in has ended, and closes the screen if that came to nothing. */
export function useGoogleSources() {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const close = useCloseScreen();
  const google = useSelector((state: RootState) => state.google);
  const isConnected = useSelector(selectIsConnected);
  const { email, accessToken, error } = google.auth;
  const isLibraryEmpty = !google.allPhotos.mediaItems?.length;
  const [hasFailed, setHasFailed] = useState(false);

  function load() {
    let isTold = false;
    const reject = unlessReplaced((reason: unknown) => {
      setHasFailed(true);
      if (!isTold) toast.fail(generalFailureText(reason));
      isTold = true;
    });
    setHasFailed(false);
    const age = Date.now() - google.lastUpdate;
    // The clock may have been put back since.
    if (isLibraryEmpty || age < 0 || age >= CATEGORIES_LAST_MS) {
      dispatch({ type: types.GET_GOOGLE_CATEGORIES, payload: { reject } });
    }
    dispatch({ type: types.GET_GOOGLE_ALBUMS, payload: { reject } });
    dispatch({ type: types.GET_DYNAMIC_PLAYLISTS });
  }
  const loadForAccount = useEffectEvent(load);
  // The sign-in runs beside this screen and may replace a token that has expired.
  useEffect(() => {
    if (email && accessToken) loadForAccount();
  }, [email, accessToken]);

  const startOver = useEffectEvent(() => {
    close();
    dispatch({ type: types.LOGOUT_FROM_GOOGLE_SUCCESS });
  });
  useEffect(() => {
    if (!error) return;
    startOver();
    saySignInEnded(error, dispatch);
  }, [error, dispatch]);

  const wasConnected = useRef(isConnected);
  useEffect(() => {
    if (isConnected && !wasConnected.current && isLibraryEmpty) startOver();
    wasConnected.current = isConnected;
  }, [isConnected, isLibraryEmpty]);

  const { albums, categories } = google.meta.loading;
  return { google, isConnected, isLoading: albums || categories, hasFailed, reload: load };
}
