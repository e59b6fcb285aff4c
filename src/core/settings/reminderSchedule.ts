import type { ReminderChange, ReminderSettings } from '../records/settingsRecords';
import { DAILY, UPLOAD_REMINDER_STATE, WEEKLY, weekdays } from './uploadReminderConstants';

/** A schedule reads "minute hour * * days"; the days are "*" or numbers joined by commas, 0 being Monday. */
const field = (schedule: string, position: number) => schedule.split(' ')[position] ?? '*';

const numberAt = (position: number) => (schedule: string) => {
  const text = field(schedule, position);
  return text === '*' ? '0' : text;
};

export const getMinuteFromCronString = numberAt(0);
export const getHourFromCronString = numberAt(1);

export const getDailyOrWeeklyFromCronString = (schedule: string) =>
  field(schedule, 4) === '*' ? DAILY : WEEKLY;

/** The chosen days in the order of the week, each once; none for a reminder on every day. */
export function getDaysFromCronString(schedule: string): number[] {
  const chosen = new Set(field(schedule, 4).split(',').map(Number));
  return weekdays.map((_, day) => day).filter(day => chosen.has(day));
}

/** What a device without a stored reminder counts as. */
export const NO_REMINDER = { enabled: false, schedule: '* * * * *' };

/** What the change does not name stays as `settings` has it. */
export interface ReminderRequest {
  switchedOn?: boolean;
  reminderFrequency?: ReminderChange;
  settings?: ReminderSettings;
}

function daysField({ reminderFrequency: change = {}, settings = {} }: ReminderRequest): string {
  // Whoever changes the frequency starts anew: every day, or Monday alone.
  if ('dailyOrWeekly' in change) {
    return (change.dailyOrWeekly ?? settings.dailyOrWeekly) === DAILY ? '*' : '0';
  }
  const days = change.daysOfWeek ?? Object.keys(settings.daysOfWeek ?? {});
  return days.length === 0 ? '*' : days.join(',');
}

export function reminderEntry(request: ReminderRequest) {
  const { switchedOn, reminderFrequency: change = {}, settings = {} } = request;
  const minute = change.min ?? settings.min;
  const hour = change.hour ?? settings.hour;
  return {
    enabled: switchedOn ?? settings.switchedOn === UPLOAD_REMINDER_STATE.ENABLED,
    schedule: `${minute} ${hour} * * ${daysField(request)}`,
  };
}
