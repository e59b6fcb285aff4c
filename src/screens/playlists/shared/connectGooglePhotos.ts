import type { Store } from 'redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import {
  ADD_SOCIAL_MEDIA_PHOTOS_TODO,
  CONNECT_GOOGLE_PHOTOS_TODO,
  type OnboardingKind,
  SHARED_FRAME_ADD_PLAYLIST_TODO,
} from '@/core/featureConstants';
import type { Navigation } from '@/navigation/navigation';
import type { CreatedAlbum } from '@/navigation/params/playlistsRouteParams';
import { isForeignFrame } from '@/screens/playlists/create/newAlbumSteps';
import { getTodoOnboardingData } from '@/state/onboarding/todoOnboardingData';
import type { RootState } from '@/state/rootState';

/** The getting-started steps that the new album has completed, and their list. */
interface CompletedTodos {
  onboardingKey: string[];
  onboardingType: OnboardingKind | undefined;
}

/** Leads to a new album that follows Google Photos: sign in, then choose what it follows. */
export function connectGooglePhotos(
  store: Store<RootState, Action>,
  { navigate }: Navigation,
  onConnected: (todos: CompletedTodos) => void,
) {
  store.dispatch({ type: types.LOGIN_TO_GOOGLE });
  // Asked now: once the album exists, the to-do counts as done.
  const connectTodo = getTodoOnboardingData(store.getState(), CONNECT_GOOGLE_PHOTOS_TODO);
  const assignTodo = getTodoOnboardingData(store.getState(), SHARED_FRAME_ADD_PLAYLIST_TODO);

  function onSuccess({ frameIds = [] }: CreatedAlbum) {
    const done = { name: ADD_SOCIAL_MEDIA_PHOTOS_TODO, value: CONNECT_GOOGLE_PHOTOS_TODO };
    store.dispatch({ type: types.SET_MOBILE_ONBOARDING, payload: [done] });
    const isAssigned = frameIds.some(id => isForeignFrame(store, id));
    const completed = (isAssigned ? [assignTodo, connectTodo] : [connectTodo]).filter(
      todo => todo.isShowMobileOnboardingDialog,
    );
    onConnected({
      onboardingKey: completed.map(todo => todo.mobileOnboardingKey),
      onboardingType: completed.at(-1)?.mobileOnboardingType,
    });
  }
  navigate('GoogleAlbumsCategories', { playlistName: '', onSuccess });
}
