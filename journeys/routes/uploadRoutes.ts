/*
 * Supplies the upload screens with a target playlist, an album to choose from and an empty
 * collection.
 */
import { inPlaylist, type RouteSamples } from './seeded';

export const uploadRoutes: RouteSamples = {
  CreateDynamicPlaylist: () => ({ collection: { id: 'FLOWERS', title: 'Flowers', mediaItems: [] } }),
  SelectAlbumContent: ({ album }) => ({ albumId: album('Photos from Me').id, selectLimit: 10 }),
  UploadPreview: inPlaylist,
};
