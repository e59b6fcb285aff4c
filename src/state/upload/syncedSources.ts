import type { PhotoSourceCollection } from '@/core/records/photoSourceRecords';
import type { GooglePlaylistStatus } from '@/core/records/playlistRecords';

const playlistsOf = (email: string | undefined, playlists: GooglePlaylistStatus[]) =>
  playlists.filter(({ googleId }) => email !== undefined && googleId === email);

export const countImages = (collection: PhotoSourceCollection) =>
  (collection.mediaItems ?? []).filter(({ mimeType }) => mimeType?.includes('image')).length;

/** Marks are only set here; they go when the collections are fetched again. */
export function getAlbumsWithSynced(
  email: string | undefined,
  playlists: GooglePlaylistStatus[],
  albums: PhotoSourceCollection[],
): PhotoSourceCollection[] {
  const synced = new Set(playlistsOf(email, playlists).flatMap(({ albumId }) => albumId ?? []));
  return albums.map(album => ({
    ...album,
    type: 'album',
    ...(album.id && synced.has(album.id) && { alreadySynced: true }),
  }));
}

export function getCategoriesWithSynced(
  email: string | undefined,
  playlists: GooglePlaylistStatus[],
  categories: PhotoSourceCollection[],
): PhotoSourceCollection[] {
  const synced = new Set(
    playlistsOf(email, playlists).flatMap(
      ({ filters }) => filters?.contentFilter?.includedContentCategories ?? [],
    ),
  );
  return categories.map(category => ({
    ...category,
    type: 'category',
    mediaItemsCount: category.nextPageToken ? undefined : countImages(category),
    ...(category.id && synced.has(category.id) && { alreadySynced: true }),
  }));
}

export const getLibraryWithSynced = (
  email: string | undefined,
  playlists: GooglePlaylistStatus[],
  library: PhotoSourceCollection,
): PhotoSourceCollection => ({
  ...library,
  type: 'allPhotos',
  title: 'Most Recent',
  alreadySynced: playlistsOf(email, playlists).some(({ filters }) =>
    filters?.mediaTypeFilter?.mediaTypes.includes('PHOTO'),
  ),
});
