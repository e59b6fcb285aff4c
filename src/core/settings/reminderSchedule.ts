import { DAILY, WEEKLY, weekdays } from './uploadReminderConstants';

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
