import type {
  ActivityFeedItem,
  ActivityFeedPage,
  ActivityFeedPhotos,
  UserActivity,
} from '@/core/records/activityRecords';
import type { Callbacks, ErrorPayload } from '../action';

interface FeedPageRequest {
  /** Absent for the newest page. */
  lastKey?: string;
  /** Only heeded for the newest page. */
  limit?: number;
  /** Default: true. */
  shouldGetEmailSenders?: boolean;
  resolve?: (items?: ActivityFeedItem[], lastKey?: string) => void;
  reject?: (reason?: unknown) => void;
}

/** Which photos of a playlist a feed item is about. */
export interface FeedPhotoChoice {
  s3Keys?: string[];
  mediaItemIds?: (string | number)[];
  pictureIds?: (string | number)[];
}

export interface ActivityPayloads {
  GET_ACTIVITY_FEED: FeedPageRequest | undefined;
  /** Pull to refresh and opened notifications: a newer one does not cancel it. */
  GET_ACTIVITY_FEED_WITH_RESOLVE: FeedPageRequest | undefined;
  /** `oldLastKey` is the key that the page was asked for with. */
  GET_ACTIVITY_FEED_SUCCESS: ActivityFeedPage & { oldLastKey?: string };
  GET_ACTIVITY_FEED_ERROR: ErrorPayload;
  GET_ONE_ACTIVITY_FEED: { id: string } & Callbacks<ActivityFeedItem[] | undefined>;
  GET_ONE_ACTIVITY_FEED_SUCCESS: { data?: ActivityFeedItem[] };
  SET_ACTIVITY_FEED_SEEN: { notificationIds: string[] } & Callbacks;
  GET_ACTIVITY_FEED_PHOTOS: { notificationId: string; playlistId: number } & FeedPhotoChoice &
    Callbacks<ActivityFeedPhotos>;
  GET_ACTIVITY_FEED_PHOTOS_SUCCESS: { notificationId: string; result: ActivityFeedPhotos };
  /** The user may no longer see this playlist. */
  REMOVE_ACTIVITY_FEED_S3LINK_AND_PHOTO: { playlistId: number };
  /** Removes the photo requests of one e-mail sender. */
  REMOVE_ACTIVITY_FEED_ITEM: { email: string };
  /** A caption changed that feed items may show too; `contentId` is the playlist. */
  SET_ACTIVITY_FEED_PHOTO_CAPTION: {
    contentId: number;
    itemId: number;
    playlistItemId?: string;
    caption: string;
  };

  RESET_NOTIFICATION: undefined;
  RESET_NOTIFICATION_SUCCESS: object;
  RESET_NOTIFICATION_ERROR: Partial<ErrorPayload>;
  GET_USER_ACTIVITIES: undefined;
  GET_USER_ACTIVITIES_SUCCESS: { activities: { activities: UserActivity[] } };
  GET_USER_ACTIVITIES_ERROR: ErrorPayload;
  SET_SHOWN_MEDIA_STATUS: { isShown: boolean };
}
