import type { SourceMediaItem } from '@/core/records/photoSourceRecords';

/** A photo as Facebook lists it, with the two URLs that every source gets. */
export const facebookMediaItem = (photo: SourceMediaItem): SourceMediaItem => ({
  ...photo,
  baseUrl: photo.images?.[0]?.source ?? null,
  thumbnailUrl: photo.picture,
});
