import { HintTooltip } from '@/components/tooltip/HintTooltip';
import * as types from '@/core/actionTypes';
import { SHARED_FRAME_ADD_PLAYLIST_TODO } from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppDispatch } from '@/state/useAppDispatch';

export const isToggleHintDue = () =>
  gettingStarted.session.activeOnboardingTodoToggle === SHARED_FRAME_ADD_PLAYLIST_TODO;

/** Shows someone who came from the getting-started list the switch that assigns an album. */
export function AssignFramePlaylistToggleTooltip() {
  const dispatch = useAppDispatch();
  function dismiss() {
    gettingStarted.update({ activeOnboardingTodoToggle: undefined, mobileOnboarding: undefined });
    dispatch({ type: types.HIDE_SHARED_FRAME_ASSIGN_PLAYLIST_ONBOARDING });
  }
  return (
    <HintTooltip
      id="assignFrame"
      tl="onboarding.mobile.sharedFrameInvite.tooltipToggle"
      targetPosition="bottom"
      offsetY={75}
      paddingStart={50}
      paddingEnd={10}
      isDue={isToggleHintDue}
      onDismiss={dismiss}
    />
  );
}
