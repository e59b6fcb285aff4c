/*
 * Reports sent videos to analytics: the figures of each one, the length limits it stays under, and
 * one count for the whole batch, besides an event for items with a source.
 */
import type { PickedAsset } from '@/core/records/assetRecords';
import { analytics } from '@/platform/analytics';

const lengthEvents: readonly [seconds: number, name: string][] = [
  [15, 'video_less_than_15s'],
  [30, 'video_less_than_30s'],
  [60, 'video_less_than_1min'],
  [120, 'video_less_than_2min'],
];

/** A short video counts for every longer length as well. */
export function logSentVideos(items: PickedAsset[], source?: string) {
  const videos = items.filter(({ type }) => type?.includes('video'));
  for (const { startTime = 0, endTime = 0, duration = 0 } of videos) {
    analytics.logEvent('video_stats', { startTime, endTime, duration });
    // Part seconds are cut off first: 29.9 counts as 29 and logs the events for 30, 60 and 120,
    // while 120 logs none.
    for (const [seconds, name] of lengthEvents) {
      if (Math.trunc(duration) < seconds) analytics.logEvent(name);
    }
  }
  if (videos.length > 0) analytics.logEvent('video_upload', { count: videos.length });
  if (source) analytics.logEvent('upload_prompt_send');
}
