import { HintTooltip } from '@/components/tooltip/HintTooltip';
import * as types from '@/core/actionTypes';
import { SHARED_FRAME_ADD_PLAYLIST_TODO } from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppDispatch } from '@/state/useAppDispatch';

const isDue = () => gettingStarted.session.activeOnboardingTodoActionSheet === SHARED_FRAME_ADD_PLAYLIST_TODO;

/** Shows someone who came from the getting-started list how albums get onto a shared frame. */
export function AssignFramePlaylistActionSheetTooltip() {
  const dispatch = useAppDispatch();
  function dismiss() {
    gettingStarted.update({ activeOnboardingTodoActionSheet: undefined, mobileOnboarding: undefined });
    dispatch({ type: types.HIDE_SHARED_FRAME_ASSIGN_PLAYLIST_ONBOARDING });
  }
  return (
    <HintTooltip
      id="assignFrame"
      tl="onboarding.mobile.sharedFrameInvite.tooltipActionSheet"
      targetPosition="top"
      offsetY={10}
      paddingStart={50}
      paddingEnd={50}
      isDue={isDue}
      onDismiss={dismiss}
    />
  );
}
