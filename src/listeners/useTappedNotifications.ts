import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { useAppNavigation } from '@/navigation/navigation';
import { push } from '@/platform/push';
import type { RootState } from '@/state/rootState';
import { pushNotifications } from './pushNotifications';

let isLaunchHandled = false;

/** The notification that started the application; whoever signs in later has not opened it. */
async function launchNotification() {
  if (isLaunchHandled) return undefined;
  isLaunchHandled = true;
  return push.launchNotification().catch(() => undefined);
}

/** Follows the notification that started the application, and then those that are tapped. */
export function useTappedNotifications() {
  const store = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  useEffect(() => {
    let stop: (() => void) | undefined;
    let isOver = false;
    void launchNotification().then(payload => {
      if (isOver) return;
      if (payload) pushNotifications.processNotification(payload, store, navigation);
      stop = pushNotifications.followTapped(store, navigation);
    });
    return () => {
      isOver = true;
      stop?.();
    };
  }, [store, navigation]);
}
