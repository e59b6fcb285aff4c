import { useStore } from 'react-redux';
import { useOnLeaving } from '@/components/useOnLeaving';
import type { Action } from '@/core/action';
import { pushNotifications } from '@/listeners/pushNotifications';
import { currentRouteName, frontNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';

/**
 * Setting up pushes asks for permission, so a new user's are set up only when the welcome is over, whichever way
 * they leave it. Someone who goes on to pair a frame is asked once that is done.
 */
export function usePushesAfterWelcome() {
  const store = useStore<RootState, Action>();
  useOnLeaving(async () => {
    const mayWait = currentRouteName() === 'FramePairing' && !(await pushNotifications.checkPermission());
    if (!mayWait) pushNotifications.configure(store, frontNavigation);
  });
}
