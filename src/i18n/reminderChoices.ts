/*
 * Turns a stored reminder, a switch plus a cron string, into the values its controls show, and
 * builds the labelled choices for those controls. The cron string is taken apart by the schedule
 * helpers; the words come from the current translations.
 */
import type { UploadReminderEntry } from '@/core/records/settingsRecords';
import {
  getDailyOrWeeklyFromCronString,
  getDaysFromCronString,
  getHourFromCronString,
  getMinuteFromCronString,
  NO_REMINDER,
} from '@/core/settings/reminderSchedule';
import { DAILY, UPLOAD_REMINDER_STATE, WEEKLY, weekdays } from '@/core/settings/uploadReminderConstants';
import i18n from './i18n';

/**
 * A function rather than a constant, so that the labels are looked up at each call and follow a
 * change of language.
 */
export const UPLOAD_REMINDER_FREQUENCY = () => [
  { label: i18n.t('uploadReminder.daily'), value: DAILY },
  { label: i18n.t('uploadReminder.weekly'), value: WEEKLY },
];

export const DAYS_OF_THE_WEEK = () =>
  weekdays.map((day, value) => ({ label: i18n.t(`uploadReminder.${day}`), value }));

/** From day number to the name of the day, in the order of the week. */
function getDaysArrayFromCronString(schedule: string): Record<string, string> {
  // The position in this list is the day number of the cron string.
  const days = DAYS_OF_THE_WEEK();
  // A day number outside the list gets an empty label instead of throwing.
  return Object.fromEntries(getDaysFromCronString(schedule).map(day => [day, days[day]?.label ?? '']));
}

/** A stored reminder as its controls show it. */
export const reminderSettings = ({ enabled, schedule = NO_REMINDER.schedule }: UploadReminderEntry) => ({
  switchedOn: enabled ? UPLOAD_REMINDER_STATE.ENABLED : UPLOAD_REMINDER_STATE.DISABLED,
  min: Number(getMinuteFromCronString(schedule)),
  hour: Number(getHourFromCronString(schedule)),
  dailyOrWeekly: getDailyOrWeeklyFromCronString(schedule),
  daysOfWeek: getDaysArrayFromCronString(schedule),
});
