/*
 * Gives a component one function that sets the power of the current frame, with a haptic tap, a
 * store action and an analytics event.
 */
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { FramePowerValue } from '@/core/records/frameRecords';
import { analytics } from '@/platform/analytics';
import { haptics } from '@/platform/haptics';
import type { RootState } from '@/state/rootState';
import { selectCurrentFrame } from '@/state/selectors';

/** Switches the current frame on or off; the state follows at once, the frame a moment later. */
export function useSwitchPower() {
  const { dispatch, getState } = useStore<RootState, Action>();
  return (powerState: FramePowerValue) => {
    // Read at the moment of the call, so the function acts on the frame that is current then and
    // its component needs no subscription. Without an entry nothing happens, not even the tap.
    const { id, frameId } = selectCurrentFrame(getState()) ?? {};
    if (!id) return;
    haptics.trigger('impactHeavy');
    dispatch({
      type: types.SET_FRAME_POWER_STATE,
      payload: { framePk: id, powerState, currentFrameId: frameId },
    });
    analytics.logEvent('power_control_button', { value: powerState });
  };
}
