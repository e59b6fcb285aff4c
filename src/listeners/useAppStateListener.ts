/*
 * Follows the status of the application and keeps the store's copy of it. A change to active
 * clears the number on the icon and, if the stored status was another one, refreshes data. Each
 * change is then logged and stored, and the subscription ends when the component goes.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import * as types from '@/core/actionTypes';
import { checkIf1DayAhead } from '@/core/dateRules';
import { analytics } from '@/platform/analytics';
import { appState } from '@/platform/appState';
import type { AppStatus } from '@/platform/appState/types';
import { hasOneDayPassed } from '@/platform/dayLatch';
import { localNotifications } from '@/platform/localNotifications';
import { isAndroid } from '@/platform/os';
import type { RootState } from '@/state/rootState';
import { useAppDispatch } from '@/state/useAppDispatch';
import { reportLastSeen } from './dailyActivity';

/** Records whether the application is in front and refreshes what may have changed while it was not. */
export function useAppStateListener() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  useEffect(() => {
    async function checkInForToday({ frames, uploadReminder }: RootState) {
      await reportLastSeen(dispatch, (frames.frameIds?.length ?? 0) > 0);
      const isDue = await hasOneDayPassed('upload_reminder_checkin');
      // The presence of a key counts here, so a reminder with enabled set to false still has its
      // tracker requested.
      const hasReminder = 'enabled' in uploadReminder || 'frequency' in uploadReminder;
      if (isDue && hasReminder) dispatch({ type: types.GET_UPLOAD_REMINDER_DEVICE_TRACKER });
    }
    // What the number on the icon counts is looked at now. A phone may also start the application behind others.
    const clearBadge = (status: AppStatus) => status === 'active' && localNotifications.setBadge(0);
    clearBadge(appState.current());
    return appState.subscribe(status => {
      // Read before UPDATE_APP_STATE goes out below, so appStatus is still the previous status: a
      // change from background to active refreshes, while a repeated active does not.
      const state = store.getState();
      clearBadge(status);
      if (status === 'active' && state.app.appStatus !== 'active') {
        // Not awaited, so the dispatches below do not wait for it.
        void checkInForToday(state);
        dispatch({ type: types.GET_USER_PROFILE, payload: { event: 'update' } });
        dispatch({ type: types.MONITOR_EXPIRED_BRAZE_ITEMS });
        if (isAndroid && checkIf1DayAhead(state.user.lastFetchArchiveStatus)) {
          dispatch({ type: types.GET_ACCOUNT_ARCHIVE_STATUS, payload: {} });
        }
      }
      analytics.logAction(`app_state_${status}`);
      dispatch({ type: types.UPDATE_APP_STATE, payload: status });
    });
  }, [dispatch, store]);
}
