import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { MOBILE_ONBOARDING_SP_UPLOAD, SHARED_PLAYLIST_ADD_PHOTO_TODO } from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import { getTodoOnboardingData } from '@/state/onboarding/todoOnboardingData';
import type { RootState } from '@/state/rootState';
import { selectSharedPlaylistNotOwnedId } from '@/state/selectors';

/** By then the upload has taken the user to the screen where the dialog belongs. */
const LIST_PAUSE_MS = 1800;

/** Photos for a playlist that someone shares with the user may complete a getting-started to-do. */
export function useSharedPlaylistTodo() {
  const { dispatch, getState } = useStore<RootState, Action>();
  return (playlistId = 0) => {
    const sharedId = selectSharedPlaylistNotOwnedId(getState());
    if (!(playlistId > 0) || playlistId !== Number(sharedId)) return;
    const { isShowMobileOnboardingDialog: isDue, mobileOnboardingType } = getTodoOnboardingData(
      getState(),
      SHARED_PLAYLIST_ADD_PHOTO_TODO,
    );
    const pending = gettingStarted.session.sharedPlaylistAddPhoto;
    if (isDue) {
      const payload = [{ name: MOBILE_ONBOARDING_SP_UPLOAD, value: true }];
      dispatch({ type: types.SET_MOBILE_ONBOARDING, payload });
    }
    if (!(isDue && mobileOnboardingType) && !pending) return;
    gettingStarted.update({ sharedPlaylistAddPhoto: undefined });
    gettingStarted.openListSoon(
      {
        onboardingKey: isDue ? SHARED_PLAYLIST_ADD_PHOTO_TODO : '',
        onboardingType: mobileOnboardingType ?? pending,
      },
      LIST_PAUSE_MS,
    );
  };
}
