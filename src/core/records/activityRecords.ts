import type { FriendActivity } from './friendRecords';
import type { AvatarPicture } from './personRecords';
import type { PlaylistSlide } from './playlistRecords';

export interface UserActivity extends FriendActivity {
  message?: string;
}

export interface ActivityFeedItem {
  notificationId: string;
  /** Milliseconds */
  timestamp: number;
  /** "friend-content", "friend-comment", "email-photo-request", "shared-frame-playlist" and others. */
  type: string;
  /** The sentence to show; "${name}" stands for a field of `data`. */
  template?: string;
  seen?: boolean;
  avatar?: AvatarPicture;
  data?: ActivityFeedItemData;
}

export interface ActivityFeedItemData {
  /** For the e-mail kinds the sender's address. */
  actorName?: string;
  actorUsername?: string;
  /** "photo:" or "video:" and the storage key. */
  s3Keys?: string[];
  /** The picture of the row. */
  s3link?: string;
  orientation?: number;
  albumId?: number;
  playlistId?: number;
  framePk?: number;
  playlistName?: string;
  mediaItemIds?: (string | number)[];
  pictureIds?: (string | number)[];
  [placeholder: string]: unknown;
}

export interface ActivityFeedPage {
  data?: ActivityFeedItem[];
  /** Absent on the last page. */
  lastKey?: string;
  boldStrings?: string[];
}

/** The photos of one feed item: a playlist cut down to them. */
export interface ActivityFeedPhotos {
  id?: number;
  slides?: PlaylistSlide[];
  hasNext?: boolean;
  type?: string;
}
