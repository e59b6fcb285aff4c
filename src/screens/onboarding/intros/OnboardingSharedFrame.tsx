import { useSelector, useStore } from 'react-redux';
import { SharedFrameIllustration } from '@/assets/pictures/welcomePictures';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { selectOwnedFrameIds, selectUserConfig } from '@/state/selectors';
import { SharingIntro } from './SharingIntro';

const selectGuestLimit = (state: RootState) =>
  selectUserConfig(state)?.config?.max_guest_per_frame_limit ?? 0;

export function OnboardingSharedFrame() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const { returnTo } = useAppNavigation();

  function showOwnFrame() {
    const [id] = selectOwnedFrameIds(getState());
    if (!id) return;
    dispatch({ type: types.SET_CURRENT_FRAME, payload: { id } });
    returnTo('Frames');
  }
  return (
    <SharingIntro
      Illustration={SharedFrameIllustration}
      titleTl="onboarding.sharedFrameIntro.title"
      bodyTl="onboarding.sharedFrameIntro.body"
      limit={useSelector(selectGuestLimit)}
      onTry={showOwnFrame}
    />
  );
}
