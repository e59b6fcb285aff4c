import type { Person } from './personRecords';
import type { RequestMeta } from './requestMeta';

/** The items of one exchange; the lists run side by side, one place an item. */
export interface ExchangedItems {
  /** Storage keys; a deleted item's ends in ".DELETED". */
  photos?: string[];
  thumbnailUrls?: string[];
  previewUrls?: string[];
  imageUrls?: string[];
  /** "photo:" or "video:" and the storage key. */
  successKeys?: string[];
  caption?: Record<string, string>;
  metadata?: Record<string, { orientation?: number }>;
}

/** One entry of the conversation with a friend. The side of the signed-in user is blank: " ". */
export interface FriendActivity {
  sender?: string;
  senderFullName?: string;
  receiver?: string;
  receiverFullName?: string;
  connectionEvent?: { type: 'send' | 'accept' | 'auto-add' | 'delete' | 'reject' };
  mediaExchange?: {
    /** "person" and "email" for what went between the two; anything else was added for the friend. */
    type?: string;
    count?: number;
    albumId?: number;
    content?: ExchangedItems;
  };
  comment?: {
    comment: string;
    sender?: string;
    isSender?: boolean;
    s3key?: string;
    photoUrl?: string;
    timestamp?: number;
    content?: ExchangedItems;
  };
  deletedPhotos?: string[];
  username?: string;
  /** Milliseconds; no two entries of a conversation share one. */
  timestamp?: number;
  /** The first entry of the present day: the "new messages" line stands before it. */
  newMessage?: boolean;
}

export interface Friend extends Person {
  username: string;
  /** The user name again, as lists need it. */
  key?: string;
  /** "pending" until the request is answered, then "success". */
  status?: string;
  /** The user's playlist that receives this friend's photos. */
  playlistId?: number;
  /** Milliseconds: when the user last looked at the conversation. */
  lastSeenTimestamp?: number;
  requestTimestamp?: number;
  /** The latest entry of the conversation. */
  activity?: FriendActivity;
  badgeSeenTimestamp?: number;
  meta?: RequestMeta & { uploading?: boolean };
}

/** A request that another user sent to this one. */
export interface FriendInvite {
  createdDate?: number | string;
  email?: string;
  /** The asking user's name; the request is answered by it. */
  requester: string;
  requesterFirstName?: string;
  requesterLastName?: string;
  requesterEmail?: string;
  status?: string;
  userFullName?: string;
  username?: string;
  playlistId?: number;
  avatar?: Person['avatar'];
  key?: string;
  meta?: RequestMeta;
}

export interface FriendsAndInvites {
  friends: Friend[];
  invites: FriendInvite[];
}

export interface FriendActivityPage {
  activities: FriendActivity[];
  /** The service's key of the next older page; absent on the last one. */
  nextTimestamp?: number | string;
}

export interface FriendListActivity {
  activityData?: FriendActivity;
  username?: string;
  friend?: string;
  lastSeenTimestamp: number;
}

export interface PhotoComment {
  id?: number | string;
  username?: string;
  comment: string;
  timestamp: number;
  md5: string;
  /** The two people of the exchange, each named anew for every photo. */
  pictureSenderId?: string;
  pictureReceiverId?: string;
  isOutgoing: boolean;
}

export interface PhotoComments {
  comments: PhotoComment[];
  md5: string;
}

/** What the service gets about a friend that is asked, renamed or given another playlist. */
export interface FriendEdit {
  /** E-mail address or user name. */
  lookupKey: string;
  /** -1 for none. */
  playlistId?: number;
  friendName?: string;
}

/** A photo or video of an exchange, as the friend viewer shows it. */
export interface FriendMediaItem {
  /** The storage key; that of a deleted item ends with ".DELETED". */
  id?: string;
  /** Begins with "video:" for a video. */
  mediaKey?: string;
  uniqueHtmlId?: string;
  previewUrl?: string;
  thumbnailUrl?: string;
  videoUrl?: string;
  caption?: string;
  orientation?: number;
  rotation?: number;
}
