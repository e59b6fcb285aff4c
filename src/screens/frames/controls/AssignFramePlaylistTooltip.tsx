/*
 * Puts a hint on its host button during one getting-started task, and explains the button's
 * disappearance. When the tooltip unmounts while the task is still due, a delayed check reads the
 * store and tells of an offline or sleeping frame in a toast.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { HintTooltip } from '@/components/tooltip/HintTooltip';
import type { Action } from '@/core/action';
import { SHARED_FRAME_ADD_PLAYLIST_TODO } from '@/core/featureConstants';
import { FRAME_POWER } from '@/core/frames/frameConstants';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { useLastingCallback } from '@/kit/useLastingCallback';
import { gettingStarted } from '@/navigation/gettingStarted';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { frameFactsOf } from './frameFacts';

/**
 * The wait lets the state settle, so the reason is looked up after the button has gone, not at
 * that moment.
 */
const EXPLAIN_AFTER_MS = 1000;

const isDue = () => gettingStarted.session.mobileOnboarding === SHARED_FRAME_ADD_PLAYLIST_TODO;

function obstacleOf(state: RootState): TextKey | undefined {
  const { online, power, role } = frameFactsOf(state);
  // Only a definite false counts as offline; a status that has not loaded falls through to the
  // power check.
  if (online === false) return 'onboarding.mobile.sharedFrameInvite.toastOffline';
  const isAsleep = power === FRAME_POWER.OFF && role === 'admin';
  return isAsleep ? 'onboarding.mobile.sharedFrameInvite.toastAsleepAdmin' : undefined;
}

/** Points someone who came from the getting-started list at the button, and says why if the button goes. */
export function AssignFramePlaylistTooltip() {
  const t = useTranslate();
  const { getState } = useStore<RootState, Action>();
  const toast = useToast();
  // Whether the task is due is asked again here, since it may have ended during the wait; without
  // an obstacle nothing is said.
  const explain = useLastingCallback(() => {
    const obstacle = isDue() && obstacleOf(getState());
    if (obstacle) toast.say(t(obstacle));
  });
  // The effect does its work in the clean-up alone, and the empty list keeps that to the unmount.
  useEffect(
    () => () => {
      if (isDue()) setTimeout(explain, EXPLAIN_AFTER_MS);
    },
    [],
  );
  return (
    <HintTooltip
      id="assignFrame"
      tl="onboarding.mobile.sharedFrameInvite.tooltipAssign"
      offsetY={10}
      paddingStart={50}
      paddingEnd={50}
      isDue={isDue}
      onDismiss={() => gettingStarted.update({ mobileOnboarding: undefined })}
    />
  );
}
