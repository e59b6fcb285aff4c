/*
 * Gives both remote controls their shared actions: sending a key, warning about an outdated frame
 * and switching off. The state is read from the store inside each action, so a command goes to the
 * frame that is current at the press, and a state change doesn't render the keys again.
 */
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { FRAME_COMMAND_ACTION, FRAME_COMMAND_CATEGORY, FRAME_POWER } from '@/core/frames/frameConstants';
import i18n, { type TextKey } from '@/i18n/i18n';
import { haptics } from '@/platform/haptics';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectCurrentFrameId, selectCurrentFrameNeedUpdate } from '@/state/selectors';
import { useSwitchPower } from '../useSwitchPower';

/**
 * The union of the command values themselves, not of their constant names.
 */
export type RemoteKey = (typeof FRAME_COMMAND_ACTION)[keyof typeof FRAME_COMMAND_ACTION];

const { BACK, REMOTE_FRAME_SETTINGS, SLIDESHOW } = FRAME_COMMAND_ACTION;

/**
 * A key without an entry, such as an arrow, is answered with the general 'common.applyingChange'.
 */
const feedback: Partial<Record<RemoteKey, TextKey>> = {
  [BACK]: 'frames.actionBack',
  [REMOTE_FRAME_SETTINGS]: 'frames.actionGoToSettings',
  [SLIDESHOW]: 'frames.actionStartPlaylist',
};

/** What the keys of both remote controls do. None waits for the frame: the feedback comes with the press. */
export function useRemote() {
  const toast = useToast();
  const { dispatch, getState } = useStore<RootState, Action>();
  const switchPower = useSwitchPower();
  return {
    sendKey(button: RemoteKey) {
      haptics.trigger('impactMedium');
      toast.say(i18n.t(feedback[button] ?? 'common.applyingChange'));
      const framePk = Number(selectCurrentFrameId(getState()));
      dispatch({
        type: types.SEND_FRAME_COMMAND,
        payload: { category: FRAME_COMMAND_CATEGORY.REMOTE, framePk, command: { button } },
      });
    },
    // Only informs: it returns nothing, and callers go on to switch off even after the warning.
    warnIfOutdated() {
      if (!selectCurrentFrameNeedUpdate(getState())) return;
      toast.fail(i18n.t('frames.featureMayNotWork'), { icon: 'invalid' });
    },
    switchOff: () => switchPower(FRAME_POWER.OFF),
  };
}
