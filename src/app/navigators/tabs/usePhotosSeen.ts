import { useCallback } from 'react';
import { useStore } from 'react-redux';
import * as types from '@/core/actionTypes';
import { seenPhotosTab } from '@/core/notifications/badgeDocuments';
import { markSeen } from '@/platform/graphqlClient';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';

/** For the moment in which the user comes back to the albums: what is new there counts as seen. */
export function usePhotosSeen() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  return useCallback(() => {
    const { badges } = store.getState();
    if (!badges.photosTab) return;
    dispatch({ type: types.SET_PHOTOS_TAB_BADGE, payload: { photosTab: false } });
    markSeen(
      seenPhotosTab(badges.unseenPlaylistInvite, badges.unseenPlaylistUpdate, badges.unseenPlaylistLike),
    );
  }, [dispatch, store]);
}
