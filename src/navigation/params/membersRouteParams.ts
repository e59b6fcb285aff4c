import type { Callback } from './callback';

export interface MembersRouteParams {
  PlaylistMemberViewerDialog: undefined;
  PlaylistMembers:
    | {
        playlistId?: number;
        playlistName?: string;
        isInviteMode?: boolean;
        isSharedFrame?: boolean;
        frameId?: number;
        isNewPlaylist?: boolean;
        onPressBack?: Callback;
        disableBackButton?: boolean;
      }
    | undefined;
  FrameMembers:
    | {
        playlistId?: number;
        playlistName?: string;
        isInviteMode?: boolean;
        isSharedFrame?: boolean;
        frameId?: number;
        isNewPlaylist?: boolean;
        onPressBack?: Callback;
        disableBackButton?: boolean;
      }
    | undefined;
}
