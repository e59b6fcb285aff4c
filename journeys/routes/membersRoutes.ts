import { onFrame, type RouteSamples } from './seeded';

export const membersRoutes: RouteSamples = {
  FrameMembers: onFrame,
  PlaylistMembers: ({ playlist }) => ({ playlistId: playlist('Brooks Family').id }),
};
