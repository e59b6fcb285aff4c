import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { useAppNavigation } from '@/navigation/navigation';
import { push } from '@/platform/push';
import type { RootState } from '@/state/rootState';
import { pushNotifications } from './pushNotifications';

let isHandled = false;

/** Follows the notification that started the application; whoever signs in later has not opened it. */
export function useLaunchNotification() {
  const store = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  useEffect(() => {
    if (isHandled) return;
    isHandled = true;
    push.launchNotification().then(
      payload => payload && pushNotifications.processNotification(payload, store, navigation),
      () => undefined,
    );
  }, [store, navigation]);
}
