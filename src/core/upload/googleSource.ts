import { GOOGLE_LIBRARY } from '@/core/playlists/playlistConstants';
import { GOOGLE_CATEGORIES } from './googleCategories';

/** How a request for a connected album names the collection with this id, and the event that reports the choice. */
export function googleSource(id = ''): {
  event: string;
  source: { categoryId: string } | { albumId: string };
} {
  if (GOOGLE_CATEGORIES.includes(id)) return { event: 'select_google_category', source: { categoryId: id } };
  if (id === GOOGLE_LIBRARY) return { event: 'select_google_recent_1000', source: { categoryId: id } };
  return { event: 'select_google_album', source: { albumId: id } };
}
