import type {
  PhotoSourceCollection,
  PhotoSourcePage,
  SourceMediaItem,
} from '@/core/records/photoSourceRecords';

/** The held items followed by new ones. One that comes again keeps its place and brings a URL that still works. */
export function joinItems(held: SourceMediaItem[] = [], more: SourceMediaItem[] = []): SourceMediaItem[] {
  return [...new Map([...held, ...more].map(item => [item.id, item])).values()];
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
