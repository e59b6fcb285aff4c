import { useEffect } from 'react';
import * as types from '@/core/actionTypes';
import type { UploadReminderEntry } from '@/core/records/settingsRecords';
import {
  getDailyOrWeeklyFromCronString,
  getHourFromCronString,
  getMinuteFromCronString,
} from '@/core/settings/reminderSchedule';
import { UPLOAD_REMINDER_STATE } from '@/core/settings/uploadReminderConstants';
import { getDaysArrayFromCronString } from '@/i18n/reminderChoices';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Sends the reminder again at each start: the phone may be in another time zone by now. */
export function useReminderRefresh() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    function resolve(reminder: UploadReminderEntry | undefined) {
      if (!reminder?.enabled) return;
      const { schedule = '' } = reminder;
      const settings = {
        switchedOn: UPLOAD_REMINDER_STATE.ENABLED,
        min: getMinuteFromCronString(schedule),
        hour: getHourFromCronString(schedule),
        dailyOrWeekly: getDailyOrWeeklyFromCronString(schedule),
        daysOfWeek: getDaysArrayFromCronString(schedule),
      };
      dispatch({ type: types.SET_UPLOAD_REMINDER_STATE, payload: { switchedOn: true, settings } });
    }
    dispatch({ type: types.GET_UPLOAD_REMINDER_STATE, payload: { resolve } });
  }, [dispatch]);
}
