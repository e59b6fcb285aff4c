import { useState } from 'react';
import { useStore } from 'react-redux';
import type { Answer } from '@/components/buttons/AnswerButtons';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { JOIN_FRAME_TODO, MOBILE_ONBOARDING_SF_JOIN } from '@/core/featureConstants';
import type { FramesListEntry } from '@/core/records/framesListEntry';
import { useAppNavigation } from '@/navigation/navigation';
import { markJoined } from '@/screens/onboarding/shared/markJoined';
import { useLoadFrames } from '@/state/frames/useLoadFrames';
import { useToast } from '@/state/notifications/toastHooks';
import { getTodoOnboardingData, type OnboardingTodoDecision } from '@/state/onboarding/todoOnboardingData';
import type { RootState } from '@/state/rootState';
import { selectIsDoneJoinSPMobileOnboarding, selectIsFrameLimitReached } from '@/state/selectors';
import { logForRole } from '../roleActions';

const acceptedBy = { admin: 'sf_admin_frm_pg_accept_btn', member: 'sf_mmbr_frm_pg_accept_btn' };
const declinedBy = { admin: 'sf_admin_frm_pg_decline_btn', member: 'sf_mmbr_frm_pg_decline_btn' };

/** Accepting and declining an invitation to a frame; the buttons stay covered until the lists have loaded again. */
export function useFrameInviteAnswer({ memberId = 0, framePk, role }: FramesListEntry) {
  const { dispatch, getState } = useStore<RootState, Action>();
  const { navigate, push, isFocused } = useAppNavigation();
  const loadFrames = useLoadFrames();
  const [busy, setBusy] = useState<Answer>();
  const toast = useToast();
  const finish = () => setBusy(undefined);
  const reload = () => void loadFrames(finish);
  const refused = (next: () => void) => (error?: unknown) => {
    toast.fail(error);
    next();
  };

  function guide({ mobileOnboardingType, title }: OnboardingTodoDecision) {
    dispatch(markJoined(MOBILE_ONBOARDING_SF_JOIN, selectIsDoneJoinSPMobileOnboarding(getState())));
    if (!isFocused()) return;
    navigate('MobileOnboardingDialog', {
      onboardingKey: JOIN_FRAME_TODO,
      onboardingType: mobileOnboardingType,
      title,
    });
  }

  function accept() {
    // Decided before the user belongs to the frame: joining is what the guide is about.
    const decision = getTodoOnboardingData(getState(), JOIN_FRAME_TODO);
    if (selectIsFrameLimitReached(getState())) return push('MaxFrameDialog');
    logForRole(acceptedBy, role);
    setBusy('accept');
    const resolve = () => {
      // The joined frame has the invitation's id but another place in the list.
      if (framePk) dispatch({ type: types.SET_CURRENT_FRAME, payload: { id: framePk } });
      if (decision.isShowMobileOnboardingDialog) guide(decision);
      void loadFrames(finish, { framePk });
    };
    // One that was answered on another phone, or taken back, goes with the new lists.
    dispatch({ type: types.ACCEPT_FRAME_INVITE, payload: { memberId, resolve, reject: refused(reload) } });
  }

  function decline() {
    logForRole(declinedBy, role);
    push('FrameInvitationDeclineDialog', {
      memberId,
      onStart: () => setBusy('decline'),
      resolve: reload,
      reject: refused(reload),
    });
  }
  return { busy, onAccept: accept, onDecline: decline };
}
