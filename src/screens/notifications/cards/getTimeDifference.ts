import dayjs from 'dayjs';

const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;

const counted = (count: number, unit: string) => `${count} ${unit}${count === 1 ? '' : 'S'}`;

/** The wording of a countdown to a local time, in English everywhere; empty once it is over or has no readable end. */
export function getTimeDifference(end: string | undefined, mode = 'h'): string {
  const leftMs = end ? dayjs(end).diff() : Number.NaN;
  if (!(leftMs > 0)) return '';
  switch (mode) {
    case 'd':
      return `ENDS IN ${counted(Math.ceil(leftMs / DAY_MS), 'DAY')}!`;
    case 'h':
      return `ENDS IN ${counted(Math.ceil(leftMs / HOUR_MS), 'HOUR')}!`;
    case 't':
      return `${counted(Math.floor(leftMs / HOUR_MS), 'HOUR')} TO GO!`;
    default:
      return "Invalid mode. Please use 'd', 'h', or 't' as the mode.";
  }
}
