import type { Friend } from '@/core/records/friendRecords';
import { activityMessage } from '@/i18n/activityMessage';
import { dateInLanguage } from '@/i18n/dateInLanguage';
import type { Translate } from '@/i18n/i18n';

const DAYS_A_MONTH = 30.436875;
/** Not the dot of an address or a number. */
const FULL_STOP = /\.(?=\s|$)/;

/** How long ago, as short as it can be said; after a month the date. */
export function ageLabel(time: number | undefined, now: number): string {
  if (!time || time < 0) return '';
  const seconds = Math.max(0, now - time) / 1000;
  const minutes = seconds / 60;
  const hours = minutes / 60;
  const days = hours / 24;
  if (seconds < 59) return 'just now';
  if (minutes < 60) return `${Math.trunc(minutes)}m`;
  if (hours < 24) return `${Math.trunc(hours)}h`;
  if (days < 7) return `${Math.trunc(days)}d`;
  if (days < DAYS_A_MONTH) return `${Math.trunc(days / 7)}w`;
  return dateInLanguage(time, days < 12 * DAYS_A_MONTH ? 'DD MMM' : 'MMM DD, YYYY');
}

/** What a friend's row says about the last thing that happened. */
export function friendStatus(
  t: Translate,
  { activity, status, requestTimestamp, lastSeenTimestamp }: Friend,
  now: number,
) {
  const waiting = status === 'pending' ? t('common.waitingAcceptance') : '';
  // The user's own side of an exchange is a blank.
  const isReceived = !!activity && activity.sender !== ' ';
  return {
    text: (activity ? activityMessage(activity) : waiting).replace(FULL_STOP, ''),
    age: ageLabel(activity?.timestamp ?? requestTimestamp, now),
    isUnseen: isReceived && (lastSeenTimestamp ?? 0) < (activity.timestamp ?? 0),
  };
}
