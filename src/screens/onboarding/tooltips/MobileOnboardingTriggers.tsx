import { useEffect, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import * as features from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import type { RootState } from '@/state/rootState';
import {
  selectActiveMobileOnboarding,
  selectFrameCount,
  selectFrameInviteCount,
  selectIsDoneNonFrameOwnerMobileOnboarding,
  selectIsEmptyPredefinedPlaylists,
  selectPlaylistInviteCount,
  selectUserPairedFramesCount,
} from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { onboardingKinds, setFlags } from './onboardingKinds';

/** Someone who pairs their frame again goes on where they were; only one without frames has left for good. */
const mayEnd = (kind: features.OnboardingKind, state: RootState) =>
  kind !== features.FO_ONBOARDING || selectUserPairedFramesCount(state) === 0;

/** A list that no longer fits the user must not come back when it fits again. */
function useOnboardingSwitchDone(kind: features.OnboardingKind) {
  const { dispatch, getState } = useStore<RootState, Action>();
  const isActive = useSelector(selectActiveMobileOnboarding) === kind;
  const wasActive = useRef(false);
  useEffect(() => {
    if (isActive) {
      wasActive.current = true;
      return;
    }
    const state = getState();
    const { selectIsDone, doneFlags } = onboardingKinds[kind];
    if (!wasActive.current || selectIsDone(state)) return;
    wasActive.current = false;
    if (mayEnd(kind, state)) {
      dispatch({ type: types.SET_MOBILE_ONBOARDING, payload: setFlags(doneFlags) });
    }
  }, [isActive, kind, dispatch, getState]);
}

/** Counts that have not come yet are absent, not 0. */
const selectHasNothing = (state: RootState) =>
  selectFrameCount(state) === 0 &&
  selectPlaylistInviteCount(state) === 0 &&
  selectFrameInviteCount(state) === 0 &&
  selectIsEmptyPredefinedPlaylists(state);

/** Whoever has given everything up is shown again how to begin. */
function useNewBeginning() {
  const dispatch = useAppDispatch();
  const isDue = useSelector(
    (state: RootState) => selectHasNothing(state) && selectIsDoneNonFrameOwnerMobileOnboarding(state),
  );
  useEffect(() => {
    if (!isDue) return;
    const payload = setFlags([features.MOBILE_ONBOARDING_NFO_DONE], false);
    dispatch({ type: types.SET_MOBILE_ONBOARDING, payload });
  }, [isDue, dispatch]);
}

/** Renders nothing; keeps the getting-started lists in step with what the user has. */
export function MobileOnboardingTriggers() {
  useOnboardingSwitchDone(features.FO_ONBOARDING);
  useOnboardingSwitchDone(features.NFO_ONBOARDING);
  useOnboardingSwitchDone(features.MIX_INVITED_ONBOARDING);
  useOnboardingSwitchDone(features.SP_INVITED_ONBOARDING);
  useOnboardingSwitchDone(features.SF_INVITED_ONBOARDING);
  useNewBeginning();

  const active = useSelector(selectActiveMobileOnboarding);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what one list began is no concern of the next
  useEffect(() => {
    gettingStarted.end();
  }, [active]);
  return null;
}
