/*
 * Opens the album screen on a seeded album found by its title.
 */
import type { RouteSamples } from './seeded';

export const albumsRoutes: RouteSamples = {
  AlbumContent: ({ album }) => ({ albumId: album('Summer at Crescent Lake').id }),
};
