import type {
  Friend,
  FriendActivity,
  FriendActivityPage,
  FriendEdit,
  FriendInvite,
  FriendListActivity,
  FriendsAndInvites,
  PhotoComments,
} from '@/core/records/friendRecords';
import type { Callbacks, ErrorPayload } from '../action';

interface MessageError {
  hasError?: string;
}

/** The working record of adding or editing a friend, kept across the steps of the flow. */
export interface AddFriendDraft extends MessageError {
  friendName?: string;
  lookupKey?: string;
  /** -1 none chosen, 0 no playlist. */
  playlistId?: number;
  /** 1 when the playlist was created on the way. */
  isNewPlaylist?: number;
  /** How many screens the new-playlist step closes. */
  popCount?: number;
}

export interface FriendsPayloads {
  GET_FRIENDS: Callbacks | undefined;
  GET_FRIENDS_SUCCESS: { friends: FriendsAndInvites };
  GET_FRIENDS_ERROR: ErrorPayload;
  GET_FRIENDS_INVITES: undefined;
  GET_FRIENDS_INVITES_SUCCESS: { friends: { invites: FriendInvite[] } };
  GET_FRIENDS_INVITES_ERROR: ErrorPayload;
  ACCEPT_FRIEND_INVITE: { requester: string; username?: string; playlistId?: number } & Callbacks;
  ACCEPT_FRIEND_INVITE_SUCCESS: undefined;
  ACCEPT_FRIEND_INVITE_ERROR: ErrorPayload;
  /** `type` reaches the service as it is. */
  REJECT_FRIEND_INVITE: { requester: string; type?: string } & Callbacks;
  REJECT_FRIEND_INVITE_SUCCESS: object;
  REJECT_FRIEND_INVITE_ERROR: ErrorPayload;

  ADD_FRIEND: FriendEdit & {
    /** Default: true. */
    allowSuccessToast?: boolean;
    /** The shared playlist from which the friend is added; its list of friends is read again. */
    selectedPlaylistId?: number;
    isSharedPlaylist?: boolean;
  } & Callbacks;
  ADD_FRIEND_SUCCESS: { invite: unknown };
  UPDATE_FRIEND: FriendEdit & Callbacks;
  /** Names the changed friend; empty after a removal. */
  UPDATE_FRIEND_SUCCESS: Partial<FriendEdit>;
  UPDATE_FRIEND_INVITE: FriendEdit & Callbacks;
  UPDATE_FRIEND_INVITE_SUCCESS: Partial<FriendEdit>;
  REMOVE_FRIEND: { lookupKey: string } & Callbacks;
  /** `friends`: e-mail addresses; `photoIds`: items of the user's albums, whose storage keys stand beside them. */
  SEND_PHOTO_TO_FRIENDS: {
    friends: string[];
    photoIds: (number | string)[];
    storageKeys?: (string | undefined)[];
  } & Callbacks;
  SEND_PHOTO_TO_FRIENDS_SUCCESS: object;
  SEND_PHOTO_TO_FRIENDS_ERROR: MessageError;

  UPDATE_ADD_FRIEND: AddFriendDraft;
  RESET_ADD_FRIEND_ERROR: MessageError;
  RESET_ADD_FRIEND_PLAYLIST: { isNewPlaylist?: number };
  DEFAULT_ADD_FRIEND: undefined;

  /** The friend whose conversation the friends screen opens next; empty once it has. */
  OPEN_FRIEND_ACTIVITY: Partial<Friend>;
  NOTIFICATION_ITEM_RECEIVED: {
    userFullName?: string;
    /** "timestamp" for received items, "lastSeenTimestamp" for an opened conversation. */
    keyToUpdate: 'timestamp' | 'lastSeenTimestamp';
    count?: number | string;
  };

  GET_FRIEND_ACTIVITIES: {
    friend: Partial<Friend>;
    /** Absent or null for the newest page. */
    nextTimestamp?: number | string | null;
    /** Whether the page moves the paging cursor; default: true. */
    updateTimestamp?: boolean;
    /** Whether the friends are read again afterwards; default: true. */
    shouldGetFriends?: boolean;
    resolve?: (activities: FriendActivity[], nextTimestamp?: number | string) => void;
    reject?: (reason?: unknown) => void;
  };
  GET_FRIEND_ACTIVITIES_SUCCESS: {
    activities: FriendActivityPage;
    friend: Partial<Friend>;
    updateTimestamp: boolean;
  };
  GET_FRIEND_ACTIVITIES_ERROR: ErrorPayload;
  CLEAR_FRIEND_ACTIVITIES: undefined;
  GET_FRIEND_ACTIVITY: { friend: string; isLastEntry?: boolean } & Callbacks<{
    activities: { activity: FriendListActivity[] };
  }>;
  GET_FRIEND_ACTIVITY_SUCCESS: { activities: { activity: FriendListActivity[] } };
  GET_FRIEND_ACTIVITY_ERROR: ErrorPayload;
  UPDATE_SEEN_TIMESTAMP: { friend: Partial<Friend> };
  UPDATE_SEEN_TIMESTAMP_SUCCESS: undefined;
  UPDATE_SEEN_TIMESTAMP_ERROR: ErrorPayload;

  /** Without a photo it only marks the open photo's comments as loading. */
  GET_COMMENTS:
    | ({ md5: string; friendUsername: string; timestamp?: number } & Callbacks<PhotoComments>)
    | undefined;
  GET_COMMENTS_SUCCESS: { comments: PhotoComments; friendUsername?: string };
  GET_COMMENTS_ERROR: ErrorPayload;
  CLEAR_COMMENTS: undefined;
  SEND_PHOTO_COMMENT: {
    isReceived: boolean;
    md5: string;
    comment: string;
    /** The friend's user name. */
    friend: string;
    timestamp?: number | string;
  } & Callbacks;
  SEND_PHOTO_COMMENT_ERROR: ErrorPayload;
  SET_SELECTED_PHOTO: { md5: string };
  DELETE_ACTIVITY_PHOTO: {
    s3Key: string;
    albumId: number;
    timestamp: number;
    /** The friend's user name. */
    friend: string;
  } & Callbacks;
  DELETE_ACTIVITY_PHOTO_SUCCESS: { s3Key: string; timestamp: number };
  DELETE_ACTIVITY_PHOTO_ERROR: ErrorPayload;
}
