import { useCallback, useRef } from 'react';
import { useStore } from 'react-redux';
import * as types from '@/core/actionTypes';
import { seenPhotosTab } from '@/core/notifications/badgeDocuments';
import { markSeen } from '@/platform/graphqlClient';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';

/** What is new among the albums counts as seen when the user comes back to them, not when a start shows them. */
export function usePhotosSeen() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const hasLeft = useRef(false);
  const focus = useCallback(() => {
    if (!hasLeft.current) return;
    const { badges } = store.getState();
    if (!badges.photosTab) return;
    dispatch({ type: types.SET_PHOTOS_TAB_BADGE, payload: { photosTab: false } });
    markSeen(
      seenPhotosTab(badges.unseenPlaylistInvite, badges.unseenPlaylistUpdate, badges.unseenPlaylistLike),
    );
  }, [dispatch, store]);
  const blur = useCallback(() => {
    hasLeft.current = true;
  }, []);
  return { focus, blur };
}
