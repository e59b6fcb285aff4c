import dayjs from 'dayjs';
import { calendarDay } from '@/components/calendar/monthWeeks';
import type { EventMoment } from '@/navigation/params/eventsRouteParams';

export const twoDigits = (value: string | number) => String(value).padStart(2, '0');

/** A stored instant as the local day and time; without one, the start of today. */
export function momentOf(instant: string | undefined): EventMoment {
  const time = dayjs(instant || null);
  return time.isValid()
    ? { date: calendarDay(time), hour: time.hour(), minutes: time.minute() }
    : { date: calendarDay(), hour: '00', minutes: '00' };
}

export function withValue(moment: EventMoment) {
  const local = `${moment.date}T${twoDigits(moment.hour)}:${twoDigits(moment.minutes)}`;
  return { ...moment, value: dayjs(local).toISOString() };
}

/** Day, hour and minutes are each the later of the stored end's and the start's; only a picked start time counts. */
export function presetEnd(endAt: string | undefined, start: EventMoment = momentOf(undefined)): EventMoment {
  const end = momentOf(endAt);
  const later = (part: 'hour' | 'minutes') =>
    typeof start[part] === 'string' && Number(start[part]) > Number(end[part]) ? start[part] : end[part];
  return {
    date: dayjs(start.date).isAfter(end.date) ? start.date : end.date,
    hour: later('hour'),
    minutes: later('minutes'),
  };
}

export function clockText({ hour, minutes }: EventMoment, isTwelveHour: boolean) {
  const hours = Number(hour);
  const shownHour = isTwelveHour ? twoDigits(hours > 12 ? hours - 12 : hours) : hour;
  return `${shownHour}:${twoDigits(minutes)}`;
}
