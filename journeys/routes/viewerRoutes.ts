import { inPlaylist, type RouteSamples } from './seeded';

export const viewerRoutes: RouteSamples = {
  AddOrUpdateCaption: () => ({ content: { id: 1, caption: 'At the lake' }, contentGroup: 'playlist' }),
  FramePlaylistContentViewer: inPlaylist,
  PlaylistContentViewer: seeded => ({ ...inPlaylist(seeded), index: 0 }),
};
