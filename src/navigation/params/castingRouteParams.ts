export interface CastingRouteParams {
  TvTransitionPicker: { transitionType?: string; onChange?: (key: string) => void } | undefined;
  TvMusicPicker: { musicType?: string; onChange?: (key: string) => void } | undefined;
  TvScan: { playlistId?: number } | undefined;
  PlaylistCastEndActionSheet: { playlistId?: number } | undefined;
  CastGuide: undefined;
  CastPlaylist: undefined;
}
