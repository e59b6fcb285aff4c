import dayjs, { type ManipulateType } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

const DAY = 86_400_000;

/** The form in which the state keeps the time of the last look at the account's archive status. */
const STORED_TIME = 'MMM DD, YYYY h:mm A';

/** Whether a stored time lies a calendar day back; an empty or unreadable one does. */
export function checkIf1DayAhead(time: string | null | undefined): boolean {
  const since = dayjs(
    time?.replace(/[ap]m$/i, half => half.toUpperCase()),
    STORED_TIME,
  );
  return !time || !since.isValid() || !dayjs().isBefore(since.add(1, 'day'));
}

/** Rounded to whole days; negative for a date that is still to come. */
const dateDiffFromCurrentDate = (date: dayjs.ConfigType) =>
  Math.round((Date.now() - dayjs(date).valueOf()) / DAY);

/** Succession opens once an account is 30 days old. */
export const isEnableDigiSuccession = (date: dayjs.ConfigType) => dateDiffFromCurrentDate(date) > 29;

/** Whole units from now until a time, positive while it lies ahead. */
export const getTimeStampDifference = (
  time: string | number,
  format = 'X',
  unit: ManipulateType = 'days',
): number => dayjs(time, format).diff(dayjs(), unit);

type MessageTime = number | string | null | undefined;

/**
 * Times in seconds since 1970. Null, which the service also writes as a text, leaves a side open; a missing
 * time never holds.
 */
export function isMobileMessageShown(message: {
  showDate?: MessageTime;
  hideDate?: MessageTime;
  expire?: MessageTime;
}): boolean {
  const now = Date.now() / 1000;
  const isOpen = (time: MessageTime) => time === null || time === 'null';
  const isAhead = (time: MessageTime) => isOpen(time) || now < Number(time);
  const hasBegun = isOpen(message.showDate) || now > Number(message.showDate);
  return isAhead(message.expire) || (hasBegun && isAhead(message.hideDate));
}
