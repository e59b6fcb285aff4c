import { HintTooltip } from '@/components/tooltip/HintTooltip';
import * as types from '@/core/actionTypes';
import { SHARED_FRAME_TODO } from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Points at the share button for someone whom the getting-started list or a link has sent to share a frame. */
export function FrameShareButtonOnboardingTooltip() {
  const dispatch = useAppDispatch();
  const { setParams } = useAppNavigation();
  const { sharePrompt } = useRouteParams<'Frames'>();

  function dismiss() {
    gettingStarted.update({ mobileOnboarding: undefined });
    // A hint that a link asked for does not count as the getting-started one.
    if (sharePrompt === undefined) dispatch({ type: types.HIDE_SHARED_FRAME_SHARE_ONBOARDING });
    else setParams({ sharePrompt: undefined });
  }
  return (
    <HintTooltip
      key={String(sharePrompt)}
      id="sharedFrame"
      tl="common.sharedFrameTooltip"
      targetPosition="bottom"
      offsetY={5}
      paddingStart={50}
      paddingEnd={50}
      isDue={() => !!sharePrompt || gettingStarted.session.mobileOnboarding === SHARED_FRAME_TODO}
      onDismiss={dismiss}
    />
  );
}
