import type { Callback } from './callback';

/** A photo or video that a viewer or the upload preview shows. */
export interface CaptionedItem {
  id?: number | string | undefined;
  dbId?: number | undefined;
  caption?: string | undefined;
  category?: string | undefined;
}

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
        content?: CaptionedItem | undefined;
        /** "album" or "playlist". */
        contentGroup?: string | undefined;
        contentGroupId?: number | undefined;
        category?: string | undefined;
        playlistItemId?: string | undefined;
        playlist?: unknown;
        /** Where an item of a social network keeps its caption. */
        snsComment?: { caption?: string | undefined } | undefined;
        /** With it the text goes to `callback` and to nobody else. */
        originator?: string | undefined;
        callback?: ((caption: string) => void) | undefined;
      }
    | undefined;
  EmailSenderContentViewer: { index?: number; email?: string; playlistId?: number } | undefined;
}
