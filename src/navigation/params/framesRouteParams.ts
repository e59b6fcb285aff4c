/**
 * Types the frame screens' parameters; where an object is accepted, each of its fields may still
 * be missing.
 */
export interface FramesRouteParams {
  FramesList: undefined;
  FrameRemote: undefined;
  MaxFrameDialog: undefined;
  PlaylistAssignToFrame: { playlistId?: number; type?: string } | undefined;
  FrameAssignPlaylist: { frameId?: number; addPhoto?: boolean } | undefined;
  Frames: { sharePrompt?: boolean; uploadPrompt?: boolean; giftId?: number } | undefined;
}
