import { useMemo } from 'react';
import type { ContentCard } from '@/core/records/notificationRecords';
import { getTimeDifference } from './getTimeDifference';

/** The countdown of a card as it stood when the card came; it does not tick. */
export function useCountdown(card: ContentCard | undefined): string {
  const { 'countdown-end': end, 'countdown-type': mode } = card?.extras ?? {};
  return useMemo(() => getTimeDifference(end, mode), [end, mode]);
}
