/*
 * Points the onboarding hint at a playlist switch, under the same marker that AssignList checks
 * before it decides where to open.
 */
import { AssignFrameHint } from '../shared/AssignFrameHint';

export const AssignFramePlaylistToggleTooltip = () => (
  <AssignFrameHint
    marker="activeOnboardingTodoToggle"
    tl="onboarding.mobile.sharedFrameInvite.tooltipToggle"
    targetPosition="bottom"
    offsetY={75}
    paddingEnd={10}
  />
);
