interface MemberListParams {
  playlistId?: number;
  playlistName?: string;
  isInviteMode?: boolean;
  isSharedFrame?: boolean;
  frameId?: number;
  isNewPlaylist?: boolean;
  /** Set by the screen itself, for its header. */
  onPressBack?: () => void;
}

export interface MembersRouteParams {
  PlaylistMemberViewerDialog: undefined;
  PlaylistMembers: MemberListParams | undefined;
  FrameMembers: MemberListParams | undefined;
}
