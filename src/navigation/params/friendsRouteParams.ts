import type { Friend } from '@/core/records/friendRecords';

interface FriendParams {
  /** Only the user name counts: the screen shows the friend as the list holds them. */
  friend?: Partial<Friend> | undefined;
  /** Runs when the friend was changed or removed. */
  onAddFriendFinish?: (() => void) | undefined;
}

/** An entry of a conversation by its time and, for a comment, one of its photos. */
export interface NotifiedItem extends Partial<Friend> {
  timestamp?: number | string;
  md5?: string;
}

export interface FriendsRouteParams {
  FriendActivities: (FriendParams & { data?: NotifiedItem | null | undefined }) | undefined;
  FriendSettings: FriendParams | undefined;
  Friends: undefined;
  AddFriend: { onAddFriendFinish?: (lookupKey: string) => void } | undefined;
}
