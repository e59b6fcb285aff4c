import type { Callback } from './callback';

export interface FriendsRouteParams {
  FriendActivities: { friend?: unknown; onAddFriendFinish?: Callback; data?: unknown } | undefined;
  FriendSettings:
    | { friend?: unknown; onAddFriendFinish?: Callback; onRefreshActivity?: Callback; avatar?: unknown }
    | undefined;
  Friends: undefined;
  AddFriend: { onAddFriendFinish?: Callback } | undefined;
}
