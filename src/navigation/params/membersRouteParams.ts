import type { Callback } from './callback';

interface MemberListParams {
  playlistId?: number;
  playlistName?: string;
  isInviteMode?: boolean;
  isSharedFrame?: boolean;
  frameId?: number;
  isNewPlaylist?: boolean;
  onPressBack?: Callback;
  disableBackButton?: boolean;
}

export interface MembersRouteParams {
  PlaylistMemberViewerDialog: undefined;
  PlaylistMembers: MemberListParams | undefined;
  FrameMembers: MemberListParams | undefined;
}
