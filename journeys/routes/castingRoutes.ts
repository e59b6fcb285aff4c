/*
 * Gives the casting screens either the "Living Room" playlist or a fixed music or transition
 * choice.
 */
import { inPlaylist, type RouteSamples } from './seeded';

export const castingRoutes: RouteSamples = {
  TvScan: inPlaylist,
  TvMusicPicker: () => ({ musicType: 'jazz-happy' }),
  TvTransitionPicker: () => ({ transitionType: 'circle' }),
  PlaylistCastEndActionSheet: inPlaylist,
};
