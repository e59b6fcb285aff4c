import { dateInLanguage } from '@/i18n/dateInLanguage';
import type { Translate } from '@/i18n/i18n';

const ONE_MINUTE = 60_000;
const ONE_HOUR = 60 * ONE_MINUTE;
const ONE_DAY = 24 * ONE_HOUR;
const ONE_WEEK = 7 * ONE_DAY;

/** The letters are the same in every language. */
const units = [
  { below: ONE_HOUR, unit: ONE_MINUTE, suffix: 'min' },
  { below: ONE_DAY, unit: ONE_HOUR, suffix: 'h' },
  { below: ONE_WEEK, unit: ONE_DAY, suffix: 'd' },
  { below: 30 * ONE_DAY, unit: ONE_WEEK, suffix: 'w' },
];

/** "5min", "3d", and from 30 days on "5 Mar". */
export function convertToTimeTag(t: Translate, timestamp: number, now = Date.now()): string {
  const age = now - timestamp;
  if (age < ONE_MINUTE) return t('common.justNow');
  const fitting = units.find(({ below }) => age < below);
  return fitting ? `${Math.floor(age / fitting.unit)}${fitting.suffix}` : dateInLanguage(timestamp, 'D MMM');
}
