import { useEffect } from 'react';
import * as types from '@/core/actionTypes';
import type { UploadReminderEntry } from '@/core/records/settingsRecords';
import { reminderSettings } from '@/i18n/reminderChoices';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Sends the reminder again at each start: the phone may be in another time zone by now. */
export function useReminderRefresh() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    function resolve(reminder: UploadReminderEntry | undefined) {
      if (!reminder?.enabled) return;
      const settings = reminderSettings(reminder);
      dispatch({ type: types.SET_UPLOAD_REMINDER_STATE, payload: { switchedOn: true, settings } });
    }
    dispatch({ type: types.GET_UPLOAD_REMINDER_STATE, payload: { resolve } });
  }, [dispatch]);
}
