import type { PlaylistSlide } from '@/core/records/playlistRecords';

/** The key of an item's likes: its identifier in the playlist up to the first colon. */
export function mediaItemIdOf(
  slide: Partial<Pick<PlaylistSlide, 'uniqueHtmlId' | 'playlistItemId'>>,
): string {
  return String(slide.uniqueHtmlId || slide.playlistItemId || '').split(':', 1)[0] ?? '';
}
