/*
 * Opens each assignment screen from its own side, frame or playlist.
 */
import { inPlaylist, onFrame, type RouteSamples } from './seeded';

export const framesRoutes: RouteSamples = {
  FrameAssignPlaylist: onFrame,
  PlaylistAssignToFrame: inPlaylist,
};
