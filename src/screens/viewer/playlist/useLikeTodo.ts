import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { SET_MOBILE_ONBOARDING } from '@/core/actionTypes';
import { LIKE_TODO, type OnboardingKind } from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import { getTodoOnboardingData } from '@/state/onboarding/todoOnboardingData';
import type { RootState } from '@/state/rootState';

/** A beginner's first like completes a step, and closing the viewer then leads back to the getting-started list. */
export function useLikeTodo() {
  const { dispatch, getState } = useStore<RootState, Action>();
  const completedIn = useRef<OnboardingKind>(undefined);

  useEffect(
    () => () => {
      if (gettingStarted.session.mobileOnboarding === LIKE_TODO) gettingStarted.end();
      const onboardingType = completedIn.current;
      completedIn.current = undefined;
      // Signing out closes the viewer, too.
      if (!onboardingType || !getState().user.token) return;
      gettingStarted.openListSoon({ onboardingKey: LIKE_TODO, onboardingType });
    },
    [getState],
  );

  return function noteLike() {
    const { isShowMobileOnboardingDialog, mobileOnboardingType } = getTodoOnboardingData(
      getState(),
      LIKE_TODO,
    );
    if (!isShowMobileOnboardingDialog) return;
    completedIn.current = mobileOnboardingType;
    dispatch({ type: SET_MOBILE_ONBOARDING, payload: [{ name: 'nfoSharedPlaylistLike', value: true }] });
  };
}
