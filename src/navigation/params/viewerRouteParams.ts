import type { AlbumFeatures } from '@/core/records/albumRecords';
import type { FriendMediaItem } from '@/core/records/friendRecords';
import type { PlaylistSlide } from '@/core/records/playlistRecords';

/** A photo or video that a viewer or the upload preview shows. */
interface CaptionedItem {
  id?: number | string | undefined;
  dbId?: number | undefined;
  caption?: string | undefined;
  category?: string | undefined;
}

export interface ViewerRouteParams {
  FramePlaylistContentViewer:
    | {
        playlistId?: number;
        initialIndex?: number;
        /** The frame through which the playlist may be read. */
        frameId?: number;
      }
    | undefined;
  PlaylistContentViewer:
    | {
        index?: number;
        contentGroupId?: number;
        playlistType?: string;
        /** Shows `contributorsContent`, without any button. */
        mode?: 'view_only';
        contributorsContent?: readonly PlaylistSlide[];
        /** The getting-started step that is under way. */
        mobileOnboarding?: string;
        /** In place of `contentGroupId`, from a link. */
        playlistId?: number;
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
        content?: readonly FriendMediaItem[];
        index?: number;
        albumId?: number;
        timestamp?: number;
        openComments?: boolean;
        /** The friend's user name. */
        friend?: string;
        fullName?: string;
        isReceived?: boolean;
        isDeleted?: boolean;
        /** Runs when a deletion has ended and the viewer has closed. */
        callback?: () => void;
        source?: 'activityFeed';
        contentGroupId?: number;
      }
    | undefined;
  AlbumContentViewer:
    | {
        index?: number;
        contentGroupId?: number;
        feature?: Partial<AlbumFeatures>;
      }
    | undefined;
  AddOrUpdateCaption:
    | {
        content?: CaptionedItem | undefined;
        contentGroup?: 'album' | 'playlist';
        contentGroupId?: number | undefined;
        category?: string | undefined;
        playlistItemId?: string | undefined;
        /** Where an item of a social network keeps its caption. */
        snsComment?: { caption?: string | undefined } | undefined;
        /** With it the text goes to `callback` and to nobody else. */
        originator?: string | undefined;
        callback?: ((caption: string) => void) | undefined;
      }
    | undefined;
  EmailSenderContentViewer: { index?: number; email?: string; playlistId?: number } | undefined;
}
