import type { Callback } from './callback';

export interface ViewerRouteParams {
  FramePlaylistContentViewer: { playlistId?: number; initialIndex?: number } | undefined;
  PlaylistContentViewer:
    | {
        index?: number;
        contentGroupId?: number;
        playlistType?: string;
        mode?: string;
        contributorsContent?: unknown;
        mobileOnboarding?: unknown;
        content?: unknown;
        contentGroup?: unknown;
        feature?: unknown;
        avatarList?: unknown;
        playlistId?: number;
        friend?: unknown;
      }
    | undefined;
  ActivityFeedContentViewer:
    | {
        notificationId?: string;
        frameId?: number;
        shouldGoBackToActivity?: boolean;
        hasLikeCount?: boolean;
        sourceType?: string;
      }
    | undefined;
  ActivityMediaViewer:
    | {
        content?: unknown;
        index?: number;
        albumId?: number;
        timestamp?: number;
        openComments?: boolean;
        friend?: unknown;
        fullName?: string;
        isReceived?: boolean;
        isDeleted?: boolean;
        callback?: Callback;
        source?: string;
        contentGroupId?: number;
      }
    | undefined;
  AlbumContentViewer:
    | {
        index?: number;
        contentGroupId?: number;
        feature?: unknown;
        loadMoreContent?: Callback;
        content?: unknown;
        contentGroup?: unknown;
      }
    | undefined;
  AddOrUpdateCaption:
    | {
        content?: unknown;
        contentGroup?: unknown;
        contentGroupId?: number;
        category?: string;
        playlistItemId?: unknown;
        playlist?: unknown;
        snsComment?: unknown;
        originator?: unknown;
        callback?: Callback;
      }
    | undefined;
  EmailSenderContentViewer: { index?: number; email?: string; playlistId?: number } | undefined;
}
