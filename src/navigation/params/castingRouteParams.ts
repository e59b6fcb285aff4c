import type { Callback } from './callback';

export interface CastingRouteParams {
  TvTransitionPicker: { transitionType?: string; onChange?: Callback } | undefined;
  TvMusicPicker: { musicType?: string; onChange?: Callback } | undefined;
  TvScan: { playlistId?: number } | undefined;
  PlaylistCastEndActionSheet: { playlistId?: number } | undefined;
  CastGuide: undefined;
  CastPlaylist: undefined;
}
