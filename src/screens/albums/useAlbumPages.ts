import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { GET_ALBUMS } from '@/core/actionTypes';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { selectAlbum } from '@/state/viewer/contentViewerSelectors';
import { albumPager } from './albumPager';

/** The service needs a moment until it lists what was uploaded. */
const AFTER_UPLOAD_MS = 4000;

/**
 * Keeps the pictures of an album up to date. `isHeld` says that the user is choosing or looks further down, where the
 * list must not get shorter.
 */
export function useAlbumPages(albumId: number, isHeld: () => boolean) {
  const store = useStore<RootState, Action>();
  const [hasFailed, setHasFailed] = useState(false);
  const [pager] = useState(() => albumPager(albumId, store, setHasFailed));
  const isFocused = useIsFocused();
  const isConnected = useSelector(selectIsConnected);
  const isListed = useSelector((state: RootState) => !!selectAlbum(state, albumId));
  const isUploading = useSelector((state: RootState) => state.upload.meta.loading);

  useEffect(() => {
    if (isFocused && isConnected) store.dispatch({ type: GET_ALBUMS });
  }, [isFocused, isConnected, store]);

  const refresh = useEffectEvent(() => {
    if (pager.hasBegun() && !isHeld()) pager.loadFirstPage();
  });
  // The state keeps no page of an album that it does not list yet.
  useEffect(() => {
    if (isFocused && isConnected && isListed) refresh();
  }, [isFocused, isConnected, isListed]);

  const showUploads = useEffectEvent(() =>
    isHeld() || !isFocused ? pager.reloadHeldPages() : pager.loadFirstPage(),
  );
  const hasUploaded = useRef(false);
  useEffect(() => {
    hasUploaded.current ||= isUploading;
    if (isUploading || !hasUploaded.current) return;
    const timer = setTimeout(showUploads, AFTER_UPLOAD_MS);
    return () => clearTimeout(timer);
  }, [isUploading]);

  return { ...pager, hasFailed };
}
