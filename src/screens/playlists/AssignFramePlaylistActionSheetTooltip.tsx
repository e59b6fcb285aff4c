import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { TooltipTarget } from '@/components/tooltip/TooltipTarget';
import * as types from '@/core/actionTypes';
import { SHARED_FRAME_ADD_PLAYLIST_TODO } from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Shows someone who came from the getting-started list how albums get onto a shared frame. */
export function AssignFramePlaylistActionSheetTooltip() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isDue = gettingStarted.session.activeOnboardingTodoActionSheet === SHARED_FRAME_ADD_PLAYLIST_TODO;
  const [isShown, setIsShown] = useState(isDue);
  // biome-ignore lint/correctness/useExhaustiveDependencies: returning to the page shows it anew
  useEffect(() => {
    if (isDue) setIsShown(true);
  }, [isDue, isFocused]);

  function dismiss() {
    setIsShown(false);
    gettingStarted.update({ activeOnboardingTodoActionSheet: undefined, mobileOnboarding: undefined });
    dispatch({ type: types.HIDE_SHARED_FRAME_ASSIGN_PLAYLIST_ONBOARDING });
  }
  if (!isShown || !isFocused) return null;
  return (
    <TooltipTarget
      id="assignFrame"
      tl="onboarding.mobile.sharedFrameInvite.tooltipActionSheet"
      targetPosition="top"
      offsetY={10}
      paddingStart={50}
      paddingEnd={50}
      onPressBackground={dismiss}
    />
  );
}
