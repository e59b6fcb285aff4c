/** What the reminder starts with when the user accepts it from the invitation: Mondays at 20:00. */
export const DEFAULT_ON_HOUR_SETTING = '20';
export const DEFAULT_ON_MINUTE_SETTING = '0';
export const DEFAULT_ON_DAY_SETTING = '0';

export const UPLOAD_REMINDER_STATE = { ENABLED: 'enabled', DISABLED: 'disabled' } as const;

/** The two frequencies, whatever the language calls them. */
export const DAILY = 'daily';
export const WEEKLY = 'weekly';

/** Day numbers of a reminder's schedule: 0 is Monday. */
export const weekdays = [
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
] as const;

/** The number that the calendar of the phone gives to a day of the schedule: 1 is Sunday. */
export const calendarWeekday = (day: number) => ((day + 1) % 7) + 1;

/** What the user can press beneath an iPhone's reminder. */
export const reminderButtons = {
  ignore: 'ignore',
  remind: 'remind_me_in_an_hour',
  change: 'change_upload_prompt_settings',
} as const;
