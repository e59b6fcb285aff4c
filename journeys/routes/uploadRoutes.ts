import { inPlaylist, type RouteSamples } from './seeded';

export const uploadRoutes: RouteSamples = {
  UploadPreview: inPlaylist,
};
