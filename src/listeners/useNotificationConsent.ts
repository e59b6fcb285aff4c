import { useEffect } from 'react';
import { useStore } from 'react-redux';
import * as types from '@/core/actionTypes';
import { useAppNavigation } from '@/navigation/navigation';
import { whenFree } from '@/navigation/openWindows';
import { appData } from '@/platform/appData';
import { permissions } from '@/platform/permissions';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';

const EXPLANATION_DELAY = 1000;

/** Asks for notifications and explains once, after the first refusal, how to turn them on. */
export function useNotificationConsent() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { returnTo } = useAppNavigation();
  useEffect(() => {
    if (appData.isNewUser) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let stopWaiting: (() => void) | undefined;
    const askedAt = Date.now();
    async function ask() {
      const status = await permissions.requestNotifications().catch(() => 'unavailable');
      const { username, notificationPermission } = store.getState().user;
      if (isOver || !username) return;
      const remember = (datetime: number | '') =>
        dispatch({ type: types.UPDATE_NOTIFICATION_PERMISSION, payload: { datetime, username } });
      if (status === 'granted') remember('');
      else if (status !== 'limited' && !notificationPermission[username]) {
        remember(askedAt);
        timer = setTimeout(() => {
          stopWaiting = whenFree(() => returnTo('BlockedNotificationDialog', {}));
        }, EXPLANATION_DELAY);
      }
    }
    void ask();
    return () => {
      isOver = true;
      clearTimeout(timer);
      stopWaiting?.();
    };
  }, [dispatch, store, returnTo]);
}
