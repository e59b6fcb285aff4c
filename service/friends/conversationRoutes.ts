/*
 * Serves what happened between friends: the paged conversation, comments on photos, and deletions.
 * Handlers find the friendship first and then read or add entries through the conversation
 * functions. Photos are matched by digest, since each side owns copies with ids of their own but
 * the digest is shared. A new comment becomes an entry first and then reaches the friend as badge,
 * feed entry and notification. Deleting a photo and noting the deletion in a conversation are
 * separate requests, and neither triggers the other.
 */
import { addFeedEntry } from '../activity/feed';
import { isTrue, listOf, pathNumber, queryNumber, requiredText, textOf } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid, notFound } from '../http/serviceError';
import { digestOf } from '../media/mediaUrls';
import { badgeOf, changeBadge } from '../notifications/badges';
import { notify } from '../notifications/notify';
import { erasePicture } from '../playlists/playlistItems';
import { fullName, personById } from '../world/findRecords';
import type { Friendship, Person } from '../world/records';
import type { World } from '../world/world';
import {
  activityResponse,
  addEntry,
  conversationOf,
  exchangedCopies,
  findExchange,
  successKey,
  visibleEntries,
} from './conversations';
import { friendshipsOf, friendshipWith, notesOf, otherSide } from './friendships';

const PAGE_SIZE = 25;

function readConversation(call: SignedInCall) {
  const { world, person, query } = call;
  // A missing or unknown friend leads to an empty list, not to an error.
  const friend = query.get('friend') ?? '';
  const friendship = friendshipWith(world, person, friend);
  if (!friendship) return { items: [] };
  // `next` is an exclusive upper bound, and without it the newest page is read. Timestamps are
  // unique within a conversation, so after a page ending at 500, `next=500` goes on below it
  // without repeating or skipping an entry.
  const next = queryNumber(call, 'next') ?? Number.POSITIVE_INFINITY;
  const older = visibleEntries(world, friendship, person).filter(({ timestamp }) => timestamp < next);
  // The summary of the friends list comes from the same URL and is told by this field.
  if (query.has('last')) {
    // A true `last` asks for the newest entry alone, any other value for up to a page. Each item
    // is wrapped together with the time at which this person last looked.
    const { seenAt } = notesOf(world, friendship, person);
    return {
      items: older.slice(0, isTrue(query.get('last')) ? 1 : PAGE_SIZE).map(entry => ({
        activityData: activityResponse(call, friendship, entry, ' '),
        username: person.username,
        friend,
        lastSeenTimestamp: seenAt,
      })),
    };
  }
  // The key for the next page is sent just when entries remain: 60 entries come as 25, 25 and 10,
  // the last without a key. Exactly 25 entries give no key either.
  const page = older.slice(0, PAGE_SIZE);
  return {
    items: page.map(entry => activityResponse(call, friendship, entry)),
    ...(older.length > page.length && { nextEvaluatedKey: page.at(-1)?.timestamp }),
  };
}

/** A person as the comments of one photo name them. */
const identity = ({ username }: Person, digest: string) => username.replace(/@.*/, `@${digest}`);

/**
 * `isOwn` chooses by who wrote the comment, not by who sent the photo: true keeps the person's own
 * comments, false those of the friend. The result has one list per friend, under the friend's name
 * with the part from '@' on replaced by the digest.
 */
function commentsBy(call: SignedInCall, isOwn: boolean) {
  const { world, person, params } = call;
  const digest = params.md5 ?? '';
  const lists = friendshipsOf(world, person).flatMap(friendship => {
    const friend = otherSide(world, friendship, person);
    const remarks = conversationOf(world, friendship).filter(
      ({ remark, actorId }) => remark?.digest === digest && (actorId === person.id) === isOwn,
    );
    // Friends without a matching comment are left out of the answer instead of getting an empty
    // list.
    if (!friend || remarks.length === 0) return [];
    const comments = remarks.flatMap(({ remark, actorId, timestamp }) => {
      const author = personById(world, actorId);
      // Taken from the exchange that the remark is about, so sender and receiver of the photo stay
      // the same whichever of the two commented.
      const sender = remark?.about.actorId === person.id ? person : friend;
      if (!remark || !author) return [];
      return [
        {
          id: remark.id,
          username: author.username,
          comment: remark.text,
          timestamp,
          md5: digest,
          pictureSenderId: identity(sender, digest),
          pictureReceiverId: identity(sender === person ? friend : person, digest),
        },
      ];
    });
    // `flatMap` removes the outer array, which leaves one pair per friend for
    // `Object.fromEntries`.
    return [[identity(friend, digest), comments] as const];
  });
  return { comments: Object.fromEntries(lists) };
}

function announceRemark(world: World, author: Person, friend: Person, digest: string, successKeys: string[]) {
  // The set keeps a digest once, so several unseen comments on one photo count as one.
  const { unseenFriendComment } = badgeOf(world, friend.username);
  changeBadge(world, friend, { unseenFriendComment: [...new Set([...unseenFriendComment, digest])] });
  // The feed has to point to the friend's own copy, whose id differs from the author's. If that
  // copy no longer exists, the entry goes without a picture.
  const copy = [...world.pictures.values()].find(
    ({ key, ownerId }) => ownerId === friend.id && digestOf(key) === digest,
  );
  // The escaped `$` keeps the placeholder as literal text in the template, with `data.actorName`
  // supplying the name. The notification below gets the finished sentence instead.
  const { notificationId } = addFeedEntry(world, friend, {
    type: 'friend-comment',
    template: `\${actorName} commented on a photo`,
    actorId: author.id,
    ...(copy && { pictureId: copy.id }),
    data: { actorName: fullName(author), actorUsername: author.username, s3Keys: successKeys },
  });
  const sentence = `${fullName(author)} commented on a photo`;
  notify(world, friend, {
    title: sentence,
    body: sentence,
    event: 'zyrFriendComment',
    object: { username: author.username, fullName: fullName(author) },
    md5: digest,
    notificationFeedId: notificationId,
  });
}

function comment(call: SignedInCall) {
  const { world, person, params, body } = call;
  const digest = params.md5 ?? '';
  const text = requiredText(body, 'comment');
  const friendship = friendshipWith(world, person, requiredText(body, 'friend'));
  // A pending friendship gives false and a missing one undefined; both end in the same 'Photo'
  // error as an unknown digest.
  const friend = friendship?.accepted && otherSide(world, friendship, person);
  const about = friendship && findExchange(world, friendship, digest);
  if (!friend || !about) throw notFound('Photo');
  addEntry(world, friendship, {
    actorId: person.id,
    remark: { id: world.nextId(), text, digest, about },
  });
  // An exchange may hold several pictures; this keeps the friend's copies of the commented one.
  const keys = exchangedCopies(about, friend).filter(({ key }) => digestOf(key) === digest);
  announceRemark(world, person, friend, digest, keys.map(successKey));
  return { success: true };
}

function deletePhoto(call: SignedInCall) {
  const { world, person, params } = call;
  const albumId = pathNumber(call, 'albumId');
  // Key, owner and album must all match, so a key of somebody else or from another album gives the
  // same error as an unknown one.
  const picture = [...world.pictures.values()].find(
    ({ key, ownerId, albumId: place }) => key === params.s3Key && ownerId === person.id && place === albumId,
  );
  if (!picture) throw invalid('Invalid photo');
  erasePicture(world, picture);
  return { success: true };
}

/**
 * Stores the keys as plain text and touches no picture. `visibleEntries` later shows the entry to
 * this person alone.
 */
function recordDeletion({ world, person, body }: SignedInCall) {
  const friendship = friendshipWith(world, person, requiredText(body, 'friend'));
  const deletedKeys = listOf(body.s3keyList).map(textOf).filter(Boolean);
  if (!friendship) throw notFound('Friend');
  if (body.type !== 'deletedPhotos' || deletedKeys.length === 0) throw invalid('Unknown activity');
  addEntry(world, friendship, { actorId: person.id, deletedKeys });
  return { success: true };
}

/**
 * Each conversation is sorted already, but joined together they are not. The cut to a page must
 * follow the sort, or newer entries of a later friendship would be lost.
 */
const everyActivity = (call: SignedInCall) =>
  friendshipsOf(call.world, call.person)
    .flatMap((friendship: Friendship) =>
      visibleEntries(call.world, friendship, call.person).map(entry =>
        activityResponse(call, friendship, entry),
      ),
    )
    .sort((one, other) => other.timestamp - one.timestamp)
    .slice(0, PAGE_SIZE);

/**
 * Both comment paths share one handler, because `findExchange` searches the copies of both sides
 * and so needs no direction.
 */
export const conversationRoutes: Route[] = [
  signedIn('GET /api/v1/users/activities', call => ({
    items: everyActivity(call).map(activity => ({ ...activity, message: '' })),
  })),
  signedIn('POST /api/v1/users/activities', recordDeletion),
  signedIn('GET /api/v1/users/activities/friend', readConversation),
  signedIn('GET /api/v1/photos/{md5}/received/comments', call => commentsBy(call, false)),
  signedIn('GET /api/v1/photos/{md5}/sent/comments', call => commentsBy(call, true)),
  signedIn('POST /api/v1/photos/{md5}/received/comments', comment),
  signedIn('POST /api/v1/photos/{md5}/sent/comments', comment),
  signedIn('DELETE /api/v1/albums/{albumId}/photos/{s3Key}', deletePhoto),
];
