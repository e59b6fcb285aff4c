import type { TextKey } from '@/i18n/i18n';

export const TODAY = 0;
export const THISWEEK = 1;
export const THISMONTH = 2;
export const EARLIER = 3;

/** Any other section is a year. */
export const notifCategoryText: Readonly<Partial<Record<number, TextKey>>> = {
  [TODAY]: 'common.today',
  [THISWEEK]: 'common.thisWeek',
  [THISMONTH]: 'common.thisMonth',
  [EARLIER]: 'common.earlier',
};

/** By the phone's calendar. A week begins on Sunday and never reaches into the month before. */
export function getNotifCategory(timestamp: number, now: Date): number {
  if (timestamp >= now.getTime()) return TODAY;
  const then = new Date(timestamp);
  if (then.getFullYear() !== now.getFullYear()) return then.getFullYear();
  if (then.getMonth() !== now.getMonth()) return EARLIER;
  const daysAgo = now.getDate() - then.getDate();
  if (daysAgo === 0) return TODAY;
  return daysAgo <= now.getDay() ? THISWEEK : THISMONTH;
}

/** The rows that carry a header, by index: the first of each section. */
export function sectionHeaders(items: readonly { timestamp: number }[], now: number) {
  const today = new Date(now);
  const headers = new Map<number, number>();
  const begun = new Set<number>();
  items.forEach(({ timestamp }, index) => {
    const section = getNotifCategory(timestamp, today);
    if (!begun.has(section)) headers.set(index, section);
    begun.add(section);
  });
  return headers;
}
