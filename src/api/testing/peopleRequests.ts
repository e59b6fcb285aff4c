/*
 * Builds the table of requests and expected results for sharing playlists, handling friends and
 * their comments, screening e-mail senders and reading the feed. A row pairs a function with the
 * value or matcher expected of its result, and the lookups happen inside the function, when it is
 * called. Some rows work in two stages: they first read a list to learn an id, hash or timestamp,
 * then use it in the request under test. `receivedPhoto` does this for the comment and deletion
 * rows, and the e-mail and feed rows do it inline.
 */
import { Lumora } from '../lumora';
import { path } from '../path';
import {
  anything,
  flag,
  found,
  having,
  listOf,
  memberId,
  number,
  person,
  picture,
  playlist,
  type Rows,
  slideOf,
  text,
  token,
  url,
} from './serviceUnderTest';

/**
 * Keeps the three kinds of member apart: in this shape contributors carry a `contributorId`, while
 * entries in `invites` have only a `memberId` and a name.
 */
const members = having({
  owner: having({ userProfileId: number, firstName: 'Hannah' }),
  contributors: listOf({ memberId: number, contributorId: number, fullName: text }),
  invites: listOf({ memberId: number, fullName: text }),
});
/**
 * Describes the friends offered for sharing. It is matched against the default playlist, not the
 * 'Brooks Family' one that most membership rows use.
 */
const sharable = having({ friends: listOf({ hasOwnAccount: flag, fullName: text, status: text }) });
/**
 * Stands for both the allowed and the blocked senders. The status is matched with `text`, so one
 * shape can serve the two lists.
 */
const senders = having({ data: listOf({ senderEmail: text, status: text }) });
/**
 * Expected of the whole feed only. `getOneActivityFeed` has its own matcher, an array of exactly
 * one notification.
 */
const feed = having({
  data: listOf({ notificationId: text, timestamp: number, type: text, template: text, seen: flag }),
});

/**
 * Names the playlist that has members and an open invitation. Rows that remove, leave, accept or
 * resend need it, whereas rows that invite somebody new start from the default playlist.
 */
const family = () => playlist('Brooks Family');
/**
 * Gives the full username, which the friend calls expect. `token('ruth')` takes the short name
 * instead, so the two are not interchangeable.
 */
const ruth = () => person('ruth').username;
/**
 * Wraps one member id in the list form that accepting and rejecting take. Both rows send it with
 * Daniel's token, and `memberId` gets `false` here, unlike in `removeSharedPlaylistAudience`,
 * which removes a member.
 */
const invitation = () => ({ invites: [{ memberId: memberId(family(), false) }] });
/**
 * Serves as input and as expectation. `inviteAudience` sends the object, while `addPlaylistMember`
 * sends only the user id 'priya' and expects the answer to carry this full username.
 */
const invitee = { username: 'priya@frames.lumora.example' };

/**
 * Builds the payload for adding and updating friends; only `lookupKey` varies between the rows. It
 * may be a username, as for Walter and Ruth, or an e-mail address, as in `updateFriendRequest`.
 * The `username` is that of the default person, who makes the request.
 */
const friend = (lookupKey: string) => ({
  username: person().username,
  lookupKey,
  playlistId: -1,
  friendName: 'Somebody',
});

/** A photo that Ruth sent to Hannah. */
async function receivedPhoto() {
  // Read with the default token, so these are the exchanges with Ruth as the default user sees
  // them.
  const { activities } = await Lumora.friendActivities.getFriendActivities(token(), ruth());
  // Picks the first activity whose exchange has an album id, skipping entries without one. The
  // timestamp is taken from the same entry, so that photo and time belong together.
  const { mediaExchange, timestamp } = found(activities.find(entry => entry.mediaExchange?.albumId));
  // Uses the first photo of the exchange, a string key from which the next line derives the hash.
  const s3Key = found(mediaExchange?.content?.photos?.[0]);
  // Captures the 32 lowercase hex digits that follow an underscore, without the underscore itself:
  // 'x_' plus 32 such digits plus '.jpg' yields just the digits. Uppercase or shorter runs do not
  // match; `exec` then returns null and `found` receives undefined.
  const md5 = found(/_([0-9a-f]{32})/.exec(s3Key)?.[1]);
  // `deletePhoto` takes this object whole, while the comment rows pick out `md5` and `timestamp`.
  // Renaming a field therefore changes the payload of the deletion.
  return { s3Key, md5, albumId: found(mediaExchange?.albumId), timestamp: found(timestamp), friend: ruth() };
}

/** Friends, members of playlists, e-mail senders and the activity feed. */
export const peopleRequests: Rows = {
  sharedPlaylists: {
    getSharableFriends: [() => Lumora.sharedPlaylists.getSharableFriends(token(), playlist().id), sharable],
    getSharedPlaylistMembers: [
      () => Lumora.sharedPlaylists.getSharedPlaylistMembers(token(), family().id),
      members,
    ],
    getSharedPlaylistInvites: [
      () => Lumora.sharedPlaylists.getSharedPlaylistInvites(token('daniel')),
      listOf({ memberId: number, playlistName: 'Brooks Family', coverUrls: listOf({ url }) }),
    ],
    acceptSharedPlaylistInvite: [
      () => Lumora.sharedPlaylists.acceptSharedPlaylistInvite(token('daniel'), invitation()),
      anything,
    ],
    rejectSharedPlaylistInvite: [
      () => Lumora.sharedPlaylists.rejectSharedPlaylistInvite(token('daniel'), invitation()),
      anything,
    ],
    resendSharedPlaylistInvite: [
      () =>
        Lumora.sharedPlaylists.resendSharedPlaylistInvite(token(), {
          playlistId: family().id,
          memberId: memberId(family(), false),
        }),
      anything,
    ],
    addPlaylistMember: [
      () => Lumora.sharedPlaylists.addPlaylistMember(token(), { playlistId: playlist().id, userId: 'priya' }),
      having({ memberId: number, username: invitee.username }),
    ],
    inviteAudience: [
      () =>
        Lumora.sharedPlaylists.inviteAudience(token(), { playlistId: playlist().id, allSelected: [invitee] }),
      anything,
    ],
    removeSharedPlaylistAudience: [
      () =>
        Lumora.sharedPlaylists.removeSharedPlaylistAudience(token(), {
          playlistId: family().id,
          selectedMemberId: memberId(family()),
        }),
      anything,
    ],
    addSharedContent: [
      () => Lumora.sharedPlaylists.addSharedContent(token(), family().id, [{ pictureId: picture().id }]),
      anything,
    ],
    removeSharedPlaylistContent: [
      () =>
        Lumora.sharedPlaylists.removeSharedPlaylistContent(token(), {
          playlistId: family().id,
          itemIds: [slideOf('Brooks Family').playlistItemId],
        }),
      having({ removed: 1 }),
    ],
    leaveSharedPlaylist: [
      () => Lumora.sharedPlaylists.leaveSharedPlaylist(token('ruth'), family().id),
      anything,
    ],
  },
  friends: {
    getFriends: [
      () => Lumora.friends.getFriends(token()),
      {
        friends: listOf({ username: text, fullName: 'Ruth Brooks', status: 'success', activity: anything }),
        invites: listOf({ requester: text, requesterFirstName: 'Priya' }),
      },
    ],
    getFriendsInvites: [
      () => Lumora.friends.getFriendsInvites(token()),
      { invites: listOf({ requesterEmail: text, createdDate: anything }) },
    ],
    acceptFriendInvite: [
      () => Lumora.friends.acceptFriendInvite(token(), person('priya').username, person().username, -1),
      { invite: anything },
    ],
    rejectFriendInvite: [
      () =>
        Lumora.friends.rejectFriendInvite(token(), { requester: person('priya').username, type: 'reject' }),
      true,
    ],
    updateSeenTimestamp: [() => Lumora.friends.updateSeenTimestamp(token(), ruth()), true],
    getFriendActivity: [
      () => Lumora.friends.getFriendActivity(token(), ruth(), true),
      { activity: listOf({ friend: text, activityData: anything, lastSeenTimestamp: number }) },
    ],
    addFriendRequest: [
      () => Lumora.friends.addFriendRequest(token(), friend(person('walter').username)),
      anything,
    ],
    updateFriendRequest: [
      () => Lumora.friends.updateFriendRequest(token(), friend('nora.weiss@mail.example')),
      anything,
    ],
    updateFriend: [() => Lumora.friends.updateFriend(token(), friend(ruth())), anything],
    removeFriendRequest: [() => Lumora.friends.removeFriendRequest(token(), { lookupKey: ruth() }), anything],
    sendPhotos: [
      () => Lumora.friends.sendPhotos(token(), { friends: [ruth()], photoIds: [picture().id] }),
      anything,
    ],
  },
  friendActivities: {
    getFriendActivities: [
      () => Lumora.friendActivities.getFriendActivities(token(), ruth()),
      { activities: listOf({ timestamp: number, mediaExchange: anything }), nextTimestamp: number },
    ],
    sendComment: [
      async () => {
        // The comment has to refer to an existing photo, so hash and timestamp come from one that
        // was received.
        const { md5, timestamp } = await receivedPhoto();
        return Lumora.friendActivities.sendComment(token(), true, md5, 'Lovely', ruth(), timestamp);
      },
      true,
    ],
    getComments: [
      async () => {
        // Looks the photo up once and uses the same hash for writing and for reading.
        const { md5, timestamp } = await receivedPhoto();
        // Posts the comment the row expects to find. It must be awaited, because the request below
        // looks for 'Lovely' among the stored comments.
        await Lumora.friendActivities.sendComment(token(), true, md5, 'Lovely', ruth(), timestamp);
        // Reading needs only the hash and the friend; the timestamp is used for sending alone.
        return Lumora.friendActivities.getComments(token(), md5, ruth());
      },
      { md5: text, comments: listOf({ comment: 'Lovely', username: text, timestamp: number }) },
    ],
    deletePhoto: [async () => Lumora.friendActivities.deletePhoto(token(), await receivedPhoto()), true],
  },
  emailShield: {
    getRequests: [
      () => Lumora.emailShield.getRequests(token()),
      having({ data: listOf({ senderEmail: 'aunt.june@mail.example', requestId: [number, number] }) }),
    ],
    getAllowedSenders: [() => Lumora.emailShield.getAllowedSenders(token()), senders],
    getBlockedSenders: [() => Lumora.emailShield.getBlockedSenders(token()), senders],
    blockSender: [() => Lumora.emailShield.blockSender(token(), 'rosa.keller@mail.example'), anything],
    eraseSender: [() => Lumora.emailShield.eraseSender(token(), 'rosa.keller@mail.example'), anything],
    unblockSender: [() => Lumora.emailShield.unblockSender(token(), 'winner@prizes.example'), anything],
    getRequestDetailByUser: [
      () => Lumora.emailShield.getRequestDetailByUser(token(), 'rosa.keller@mail.example', 10, 0),
      listOf({ thumbnailUrl: url, mediaItemId: number }),
    ],
    getRequesterImages: [
      async () => {
        // The images are asked for by request id, which this list of pending requests supplies.
        const { data } = await Lumora.emailShield.getRequests(token());
        // Passes `requestId` on whole. The `getRequests` row shows it to be an array of two
        // numbers, not a single id.
        return Lumora.emailShield.getRequesterImages(token(), found(data?.[0]?.requestId));
      },
      listOf({ originalUrl: url, previewUrl: url }),
    ],
    acceptSenderRequest: [
      () => Lumora.emailShield.acceptSenderRequest(token(), 'aunt.june@mail.example'),
      anything,
    ],
    blockSenderRequest: [
      () => Lumora.emailShield.blockSenderRequest(token(), 'aunt.june@mail.example'),
      anything,
    ],
    rejectSenderRequest: [
      () => Lumora.emailShield.rejectSenderRequest(token(), 'aunt.june@mail.example'),
      anything,
    ],
  },
  activityFeed: {
    getActivityFeed: [() => Lumora.activityFeed.getActivityFeed(token(), undefined, 10), feed],
    getOneActivityFeed: [
      async () => {
        // Fetches the feed to learn the id of a notification that exists, leaving out the optional
        // arguments the `getActivityFeed` row passes.
        const { data } = await Lumora.activityFeed.getActivityFeed(token());
        // Asks again for the first notification alone; the expected `data` is still an array, with
        // one entry.
        return Lumora.activityFeed.getOneActivityFeed(token(), found(data?.[0]).notificationId);
      },
      having({ data: [having({ notificationId: text })] }),
    ],
    setActivityFeedSeen: [() => Lumora.activityFeed.setActivityFeedSeen(token(), ['feed-1']), anything],
    getActivityFeedPhotos: [
      () =>
        Lumora.activityFeed.getActivityFeedPhotos(
          token(),
          playlist().id,
          path`mediaItemIds=${slideOf().mediaItemId ?? ''}`,
        ),
      having({ id: number, slides: [having({ thumbnailUrl: url })], hasNext: false }),
    ],
  },
};
