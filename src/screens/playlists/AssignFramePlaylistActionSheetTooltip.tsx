import { AssignFrameHint } from '@/screens/frames/shared/AssignFrameHint';

export const AssignFramePlaylistActionSheetTooltip = () => (
  <AssignFrameHint
    marker="activeOnboardingTodoActionSheet"
    tl="onboarding.mobile.sharedFrameInvite.tooltipActionSheet"
    targetPosition="top"
    offsetY={10}
    paddingEnd={50}
  />
);
