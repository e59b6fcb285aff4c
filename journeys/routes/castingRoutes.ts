import { inPlaylist, type RouteSamples } from './seeded';

export const castingRoutes: RouteSamples = {
  TvScan: inPlaylist,
  PlaylistCastEndActionSheet: inPlaylist,
};
