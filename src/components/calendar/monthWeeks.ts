import dayjs, { type ConfigType } from 'dayjs';

/** A day of the phone's own calendar as "YYYY-MM-DD"; such texts sort like the days. */
export const calendarDay = (date?: ConfigType) => dayjs(date).format('YYYY-MM-DD');

/** The weeks of a month from Monday to Sunday, filled up with the days of its neighbours. */
export function monthWeeks(month: ConfigType): string[][] {
  const first = dayjs(month).startOf('month');
  const daysBefore = (first.day() + 6) % 7;
  const length = Math.ceil((daysBefore + first.daysInMonth()) / 7);
  return Array.from({ length }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => calendarDay(first.add(week * 7 + weekday - daysBefore, 'day'))),
  );
}
