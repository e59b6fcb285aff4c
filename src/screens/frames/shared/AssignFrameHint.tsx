import type { ComponentProps } from 'react';
import { HintTooltip } from '@/components/tooltip/HintTooltip';
import * as types from '@/core/actionTypes';
import { SHARED_FRAME_ADD_PLAYLIST_TODO } from '@/core/featureConstants';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useAppDispatch } from '@/state/useAppDispatch';

/** The field of the getting-started session that asks for the hint. */
type Marker = 'activeOnboardingTodoToggle' | 'activeOnboardingTodoActionSheet';

export const isAssignHintDue = (marker: Marker) =>
  gettingStarted.session[marker] === SHARED_FRAME_ADD_PLAYLIST_TODO;

type Bubble = Pick<ComponentProps<typeof HintTooltip>, 'tl' | 'targetPosition' | 'offsetY' | 'paddingEnd'>;

/** Shows someone who came from the getting-started list how albums get onto a shared frame. */
export function AssignFrameHint({ marker, ...bubble }: Bubble & { marker: Marker }) {
  const dispatch = useAppDispatch();
  function dismiss() {
    gettingStarted.update({ [marker]: undefined, mobileOnboarding: undefined });
    dispatch({ type: types.HIDE_SHARED_FRAME_ASSIGN_PLAYLIST_ONBOARDING });
  }
  return (
    <HintTooltip
      {...bubble}
      id="assignFrame"
      paddingStart={50}
      isDue={() => isAssignHintDue(marker)}
      onDismiss={dismiss}
    />
  );
}
