import { calendarDay } from '@/components/calendar/monthWeeks';
import type { Gift } from '@/core/records/giftRecords';
import { occasionOf } from '@/state/gifts/giftLists';

/** When the sender will be reminded to share the gift; a day that is over reminds of nothing. */
export function upcomingReminder(gift: Gift): string | undefined {
  const date = occasionOf(gift).date || gift.reminderDate;
  return date && date.slice(0, 10) >= calendarDay() ? date : undefined;
}
