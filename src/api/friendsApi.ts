/*
 * Handles the friends list, the invitations and the changes to both. Reading goes through two
 * private readers that turn raw entries into the application's records, and the public members
 * combine them and attach the failure handling. Writing members pick the fields they send, so
 * extra properties on an argument never reach the service. Some writers resolve with true and
 * others with the answer.
 */
import type {
  Friend,
  FriendActivity,
  FriendEdit,
  FriendInvite,
  FriendListActivity,
  FriendsAndInvites,
} from '@/core/records/friendRecords';
import type { Person } from '@/core/records/personRecords';
import type { CallApi } from './callApi';
import { wrapped } from './failures';
import { path } from './path';
import { records } from './recordLists';

/**
 * Differs from Friend in one name: the service says activityData where the application says
 * activity.
 */
type RawFriend = Omit<Friend, 'activity'> & { activityData?: FriendActivity };

/**
 * The keys mix two spellings and have to match the answer exactly; parseInvites is where they get
 * their application names.
 */
interface RawInvite {
  createdDate?: number | string;
  user_email?: string;
  requester: string;
  requester_firstName?: string;
  requester_lastName?: string;
  requester_email?: string;
  status?: string;
  user_fullName?: string;
  username?: string;
  playlistId?: number;
  avatar?: Person['avatar'];
}

type FriendRequest = FriendEdit & { username: string };

const done = () => true;

/**
 * Copies field by field, so a new field of the service stays unseen until it is added here.
 * badgeSeenTimestamp is not taken from the answer and starts at 0.
 */
function parseFriends(entry: RawFriend): Friend {
  const friend: Friend = {
    username: entry.username,
    email: entry.email,
    fullName: entry.fullName,
    playlistId: entry.playlistId,
    status: entry.status,
    lastSeenTimestamp: entry.lastSeenTimestamp,
    activity: entry.activityData,
    badgeSeenTimestamp: 0,
    avatar: entry.avatar,
  };
  // The key is set only for a timestamp other than 0, so its mere presence tells that there is
  // one.
  if (entry.requestTimestamp) friend.requestTimestamp = entry.requestTimestamp;
  return friend;
}

const parseInvites = (entry: RawInvite): FriendInvite => ({
  createdDate: entry.createdDate,
  email: entry.user_email,
  requester: entry.requester,
  requesterFirstName: entry.requester_firstName,
  requesterLastName: entry.requester_lastName,
  requesterEmail: entry.requester_email,
  status: entry.status,
  userFullName: entry.user_fullName,
  username: entry.username,
  playlistId: entry.playlistId,
  avatar: entry.avatar,
});

/**
 * A missing, null or zero lastSeenTimestamp comes out as 0, so the result always has a value to
 * compare with.
 */
const parseFriendListActivity = (
  entry: Omit<FriendListActivity, 'lastSeenTimestamp'> & { lastSeenTimestamp?: number },
): FriendListActivity => ({
  activityData: entry.activityData,
  username: entry.username,
  friend: entry.friend,
  lastSeenTimestamp: entry.lastSeenTimestamp || 0,
});

export const createFriendsMember = (callApi: CallApi) => {
  // Neither reader handles failures itself. The members that use them add wrapped once, at the end
  // of the chain.
  const readInvites = (token: string) =>
    callApi<{ invites: RawInvite[] }>('GET', path`/v1/friends/invites`, { token }).then(response =>
      records(response.invites, 'requester').map(parseInvites),
    );
  const readFriends = (token: string) =>
    callApi<{ friends: RawFriend[] }>('GET', path`/v1/friends/`, { token }).then(response =>
      records(response.friends, 'username').map(parseFriends),
    );

  return {
    // Both lists are requested at the same time, and the failure of either one fails the whole
    // read; there is no result with only one list.
    getFriends: (token: string): Promise<FriendsAndInvites> =>
      Promise.all([readFriends(token), readInvites(token)]).then(
        ([friends, invites]) => ({ friends, invites }),
        wrapped,
      ),
    getFriendsInvites: (token: string): Promise<{ invites: FriendInvite[] }> =>
      readInvites(token).then(invites => ({ invites }), wrapped),
    // The answer of the service is handed back under invite, without any parsing.
    acceptFriendInvite: (token: string, requester: string, username?: string, playlistId?: number) =>
      callApi('PUT', path`/v1/friends/invites/${requester}`, {
        token,
        data: { username, playlistId },
      }).then(invite => ({ invite }), wrapped),
    rejectFriendInvite: (token: string, { requester, type }: { requester: string; type?: string }) =>
      callApi('DELETE', path`/v1/friends/invites/${requester}`, { token, data: { type } }).then(
        done,
        wrapped,
      ),
    // The friend goes into the query parameters, not into the body, although this is a PUT.
    updateSeenTimestamp: (token: string, friend: string) =>
      callApi('PUT', path`/v1/friends/activities`, { token, params: { friend } }).then(done, wrapped),
    // Shares its path with getFriendActivities of the conversation, but sends last, even when it
    // is false, and returns a different kind of record.
    getFriendActivity: (token: string, friend: string, last = false) =>
      callApi<{ items: FriendListActivity[] }>('GET', path`/v1/users/activities/friend`, {
        token,
        params: { friend, last },
      }).then(response => ({ activity: records(response.items).map(parseFriendListActivity) }), wrapped),

    // A new invitation has no path of its own yet, so the lookup key is part of the body. The two
    // updates below move it into the path and leave it out of the body.
    addFriendRequest: (token: string, { username, lookupKey, playlistId, friendName }: FriendRequest) =>
      callApi('POST', path`/v1/friends/invites`, {
        token,
        data: { username, lookupKey, playlistId, friendName },
      }).catch(wrapped),
    updateFriendRequest: (token: string, { username, lookupKey, playlistId, friendName }: FriendRequest) =>
      callApi('POST', path`/v1/friends/invites/${lookupKey}`, {
        token,
        data: { username, friendName, playlistId },
      }).catch(wrapped),
    updateFriend: (token: string, { username, lookupKey, playlistId, friendName }: FriendRequest) =>
      callApi('PUT', path`/v1/friends/${lookupKey}`, {
        token,
        data: { username, friendName, playlistId },
      }).catch(wrapped),
    // The key is encoded as a single segment: '../a' is sent as '..%2Fa' and cannot lead to
    // another path. The same path with PUT is updateFriend.
    removeFriendRequest: (token: string, { lookupKey }: { lookupKey: string }) =>
      callApi('DELETE', path`/v1/friends/${lookupKey}`, { token }).catch(wrapped),
    // The service knows the ids as pictureIds, hence the renaming.
    sendPhotos: (
      token: string,
      { friends, photoIds }: { friends: string[]; photoIds: (number | string)[] },
    ) =>
      callApi('POST', path`/v1/friends/photos/`, { token, data: { friends, pictureIds: photoIds } }).catch(
        wrapped,
      ),
  };
};
