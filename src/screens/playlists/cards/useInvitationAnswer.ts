/*
 * Gives an invitation card its accept and decline actions and says which of them is running.
 * Accepting goes through the store: success may lead to a guide, failure to a toast, and both then
 * reach the same clean-up. Declining is handed to a dialog that reports back through callbacks.
 * The throttle for guides sits at module level, so cards answered in quick succession share it.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import {
  ACCEPT_SHARED_PLAYLIST_INVITE,
  GET_FRIENDS,
  GET_PLAYLISTS,
  GET_SHARED_PLAYLIST_INVITES,
} from '@/core/actionTypes';
import { MOBILE_ONBOARDING_SP_JOIN } from '@/core/featureConstants';
import { leadingAndLast } from '@/core/leadingAndLast';
import i18n from '@/i18n/i18n';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { markJoined } from '@/screens/onboarding/shared/markJoined';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useAppDispatch } from '@/state/hooks';
import { useToast } from '@/state/notifications/toastHooks';
import { getTodoOnboardingData, type OnboardingTodoDecision } from '@/state/onboarding/todoOnboardingData';
import type { RootState } from '@/state/rootState';
import { selectIsDoneJoinSFMobileOnboarding } from '@/state/selectors';

/** Several invitations accepted one after the other lead to one guide, not to one each. */
const guideOnce = leadingAndLast((guide: () => void) => guide(), 3000);

/** Accepting and declining an invitation to an album. */
export function useInvitationAnswer(memberId: number) {
  const { push, navigate, isFocused } = useAppNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const { getState } = useStore<RootState>();
  const [busy, setBusy] = useState<'accepting' | 'declining'>();

  // Runs after success and failure alike, since either can leave the invitations, playlists and
  // friends on the phone out of date.
  function finish() {
    setBusy(undefined);
    dispatch({ type: GET_SHARED_PLAYLIST_INVITES });
    dispatch({ type: GET_PLAYLISTS });
    dispatch({ type: GET_FRIENDS });
  }

  // Joining is recorded before the focus check, so it counts even if the user has moved to another
  // screen and no dialog opens.
  function guide({ mobileOnboardingKey, mobileOnboardingType, title }: OnboardingTodoDecision) {
    dispatch(markJoined(MOBILE_ONBOARDING_SP_JOIN, selectIsDoneJoinSFMobileOnboarding(getState())));
    if (!isFocused()) return;
    navigate('MobileOnboardingDialog', {
      onboardingKey: mobileOnboardingKey,
      ...(mobileOnboardingType && { onboardingType: mobileOnboardingType }),
      ...(title && { title }),
    });
  }

  /** An invitation that was taken back is no fault of the service's. */
  async function sayWhy() {
    // The list is fetched afresh to tell the two cases apart: for member 5, a result holding only
    // 7 and 9, or nothing, means the invitation is gone. Without a list isGone is undefined and
    // the toast gets no text of its own.
    const open = await dispatchPromise({ type: GET_SHARED_PLAYLIST_INVITES }, dispatch);
    const isGone = open?.every(invitation => invitation.memberId !== memberId);
    toast.fail(isGone ? i18n.t('playlists.playlistInviteNoLongerExists') : undefined);
  }

  function accept() {
    // Decided before the user belongs to the album: joining is what the guide is about.
    const decision = getTodoOnboardingData(getState(), 'joinPlaylistTodo');
    setBusy('accepting');
    analytics.logAction('sp_accept_invite');
    void dispatchPromise(
      {
        type: ACCEPT_SHARED_PLAYLIST_INVITE,
        key: `AcceptInvite${memberId}`,
        payload: { memberIds: [memberId], invites: [{ memberId }] },
      },
      dispatch,
    )
      .then(() => guideOnce(() => decision.isShowMobileOnboardingDialog && guide(decision)), sayWhy)
      .then(finish);
  }

  function decline() {
    // The dialog does the declining; busy is set only when it calls onStart, not when it is
    // pushed.
    push('SharedPlaylistDeclineDialog', {
      memberIds: [memberId],
      onStart() {
        setBusy('declining');
        analytics.logAction('sp_reject_invite');
      },
      resolve: finish,
      reject: finish,
    });
  }

  return { accept, decline, busy };
}
