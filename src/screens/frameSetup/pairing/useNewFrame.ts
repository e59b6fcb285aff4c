import { useEffect, useState } from 'react';
import * as types from '@/core/actionTypes';
import { dropRoutes } from '@/navigation/dropRoutes';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useAppDispatch } from '@/state/useAppDispatch';

const CHECK_PAUSE_MS = 3000;
const PATIENCE_MS = 30_000;
/** The naming screen covers the pairing screens by then. */
const COVERED_MS = 300;

/**
 * Waits until the frame with this serial number has reported to the service, then goes on to its naming. Returns
 * whether that is overdue.
 */
export function useNewFrame(serial: string | undefined): boolean {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [isOverdue, setIsOverdue] = useState(false);

  useEffect(() => {
    if (serial === undefined) return;
    let isWaiting = true;
    let next = setTimeout(check, CHECK_PAUSE_MS);
    const patience = setTimeout(() => setIsOverdue(true), PATIENCE_MS);

    async function loadFrame() {
      const { frames } = await dispatchPromise({ type: types.GET_FRAMES }, dispatch);
      const frame = frames?.find(listed => listed.serial === serial);
      if (!frame || !isWaiting) return undefined;
      await dispatchPromise({ type: types.GET_FRAME_SETTINGS, payload: { framePk: frame.id } }, dispatch);
      return frame;
    }

    async function check() {
      // A request that failed says no more than a list without the frame.
      const frame = await loadFrame().catch(() => undefined);
      if (!isWaiting) return;
      if (!frame) {
        next = setTimeout(check, CHECK_PAUSE_MS);
        return;
      }
      dispatch({
        type: types.UPDATE_LAST_ACCESSED_FRAME,
        payload: { frameId: frame.id, lastAccessedFrameProp: 'last_accessed_frame' },
      });
      navigation.navigate('PersonalizeFrame', { frame });
      analytics.logEvent('pair_frame_success');
      next = setTimeout(() => dropRoutes('FramePairing', 'FramePairingWebView'), COVERED_MS);
    }

    return () => {
      isWaiting = false;
      clearTimeout(next);
      clearTimeout(patience);
    };
  }, [serial, dispatch, navigation]);

  return isOverdue;
}
