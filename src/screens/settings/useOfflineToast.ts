import { useEffect, useRef } from 'react';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { connectivity } from '@/platform/connectivity';
import { useToast } from '@/state/notifications/toastHooks';

const BURST_MS = 1000;
const DELAY_MS = 500;

/** Says "no connection" at once, and only once for a burst of presses. */
export function useOfflineToast() {
  const toast = useToast();
  return useGuardedPress(toast.offline, { wait: BURST_MS, restarts: true });
}

/** The same after the last press of a burst, unless the screen has closed by then. */
export function useLateOfflineToast() {
  const toast = useToast();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(toast.offline, DELAY_MS);
  };
}

/** Probes the connection afresh, and says so when there is none. */
export function useConnectionProbe() {
  const sayOffline = useOfflineToast();
  return async () => {
    const isReachable = await connectivity.isInternetReachable();
    if (!isReachable) sayOffline();
    return isReachable;
  };
}
