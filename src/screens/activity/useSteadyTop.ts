import { useState } from 'react';
import type { ActivityFeedItem } from '@/core/records/activityRecords';

function withoutNews(shown: ActivityFeedItem[], items: ActivityFeedItem[]) {
  const start = items.findIndex(({ notificationId }) => notificationId === shown[0]?.notificationId);
  if (start < 0) return shown;
  return start === 0 ? items : items.slice(start);
}

/** Somebody who reads further down keeps the place: what is new waits until they are back at the top. */
export function useSteadyTop(items: ActivityFeedItem[], isAway: boolean) {
  const [held, setHeld] = useState({ items, isAway, shown: items });
  if (held.items === items && held.isAway === isAway) return held.shown;
  const shown = isAway ? withoutNews(held.shown, items) : items;
  setHeld({ items, isAway, shown });
  return shown;
}
