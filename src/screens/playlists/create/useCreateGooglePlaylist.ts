import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import {
  ADD_SOCIAL_MEDIA_PHOTOS_TODO,
  CONNECT_GOOGLE_PHOTOS_TODO,
  type OnboardingKind,
  SHARED_FRAME_ADD_PLAYLIST_TODO,
} from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation } from '@/navigation/navigation';
import type { CreatedAlbum } from '@/navigation/params/playlistsRouteParams';
import { getTodoOnboardingData } from '@/state/onboarding/todoOnboardingData';
import type { RootState } from '@/state/rootState';
import { isForeignFrame } from './newAlbumSteps';

/** Starts an album that follows Google Photos: sign in, then choose what it follows. */
export function useCreateGooglePlaylist() {
  const store = useStore<RootState, Action>();
  const { navigate } = useAppNavigation();
  return () => {
    store.dispatch({ type: types.LOGIN_TO_GOOGLE });
    // Asked now: once the album exists, the to-do counts as done.
    const connectTodo = getTodoOnboardingData(store.getState(), CONNECT_GOOGLE_PHOTOS_TODO);
    const assignTodo = getTodoOnboardingData(store.getState(), SHARED_FRAME_ADD_PLAYLIST_TODO);

    function onSuccess({ frameIds = [] }: CreatedAlbum) {
      const onboardingKey: string[] = [];
      let onboardingType: OnboardingKind | undefined;
      if (assignTodo.isShowMobileOnboardingDialog && frameIds.length > 0) {
        if (frameIds.some(id => isForeignFrame(store, id)))
          onboardingKey.push(SHARED_FRAME_ADD_PLAYLIST_TODO);
        onboardingType = assignTodo.mobileOnboardingType;
      }
      const done = { name: ADD_SOCIAL_MEDIA_PHOTOS_TODO, value: CONNECT_GOOGLE_PHOTOS_TODO };
      store.dispatch({ type: types.SET_MOBILE_ONBOARDING, payload: [done] });
      if (connectTodo.isShowMobileOnboardingDialog) {
        onboardingKey.push(CONNECT_GOOGLE_PHOTOS_TODO);
        onboardingType = connectTodo.mobileOnboardingType;
      }
      if (onboardingKey.length === 0) return;
      gettingStarted.openListSoon({ onboardingKey, onboardingType });
    }
    navigate('GoogleAlbumsCategories', { onSuccess });
  };
}
