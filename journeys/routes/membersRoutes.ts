/*
 * Opens the member lists of a seeded frame and a seeded playlist.
 */
import type { RouteSamples } from './seeded';

export const membersRoutes: RouteSamples = {
  FrameMembers: ({ frame }) => ({ frameId: frame("Ruth's Bedroom").id }),
  PlaylistMembers: ({ playlist }) => ({ playlistId: playlist('Brooks Family').id }),
};
