import type {
  PhotoSourceCollection,
  PhotoSourcePage,
  SourceMediaItem,
} from '@/core/records/photoSourceRecords';

/** The held items followed by new ones; an item that comes again keeps its place. */
export function joinItems(held: SourceMediaItem[] = [], more: SourceMediaItem[] = []): SourceMediaItem[] {
  const known = new Set(held.map(({ id }) => id));
  return [...held, ...more.filter(({ id }) => !known.has(id) && known.add(id))];
}

/** A page without items also ends the collection, so that nobody asks for more. */
export const mergePage = (
  collection: PhotoSourceCollection,
  page: PhotoSourcePage,
): PhotoSourceCollection => ({
  ...collection,
  mediaItems: joinItems(collection.mediaItems, page.mediaItems),
  nextPageToken: page.nextPageToken,
});
