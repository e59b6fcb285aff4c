/*
 * Opens both loaders on the seeded records called "Living Room".
 */
import { inPlaylist, onFrame, type RouteSamples } from './seeded';

export const entryRoutes: RouteSamples = {
  FrameLoader: onFrame,
  PlaylistLoader: inPlaylist,
};
