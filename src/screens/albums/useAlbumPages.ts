import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { GET_ALBUMS } from '@/core/actionTypes';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { selectAlbum } from '@/state/viewer/contentViewerSelectors';
import { useAlbumPager } from './shared/useAlbumPager';

/** The service needs a moment until it lists what was uploaded. */
const AFTER_UPLOAD_MS = 4000;

/**
 * Keeps the pictures of an album up to date. `isHeld` says that the user is choosing or looks further down, where a
 * look at the start would have all before that place read again.
 */
export function useAlbumPages(albumId: number, isHeld: () => boolean) {
  const dispatch = useAppDispatch();
  const pager = useAlbumPager(albumId, { withLikes: true });
  const hasBegun = useRef(false);
  const startOver = () => {
    hasBegun.current = true;
    pager.startOver();
  };
  const isFocused = useIsFocused();
  const isConnected = useSelector(selectIsConnected);
  const isListed = useSelector((state: RootState) => !!selectAlbum(state, albumId));
  const isUploading = useSelector((state: RootState) => state.upload.meta.loading);

  useEffect(() => {
    if (isFocused && isConnected) dispatch({ type: GET_ALBUMS });
  }, [isFocused, isConnected, dispatch]);

  const showNews = useEffectEvent(() => {
    if (hasBegun.current && !isHeld()) startOver();
  });
  // The state keeps no page of an album that it does not list yet.
  useEffect(() => {
    if (isFocused && isConnected && isListed) showNews();
  }, [isFocused, isConnected, isListed]);

  const showUploads = useEffectEvent(startOver);
  const hasUploaded = useRef(false);
  useEffect(() => {
    hasUploaded.current ||= isUploading;
    if (isUploading || !hasUploaded.current) return;
    const timer = setTimeout(showUploads, AFTER_UPLOAD_MS);
    return () => clearTimeout(timer);
  }, [isUploading]);

  function refresh() {
    // Tells also whether the album is still there.
    dispatch({ type: GET_ALBUMS });
    startOver();
  }
  return { ...pager, startOver, refresh };
}
