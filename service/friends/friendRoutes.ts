/*
 * Takes a friendship from request to end and passes photos on to friends. A request is a
 * `Friendship` that is not accepted yet; `accept` completes it, whether the receiver agrees, both
 * asked each other, or the receiver takes friends automatically. One's own open requests are
 * listed among the friends as pending, those of others among the invites. Each person's name for
 * the friend, receiving playlist and time of last look are kept apart in `notesOf`, so editing
 * them does not affect the other side.
 */
import { avatarUrl } from '../account/avatarRoutes';
import { listOf, requiredText, textOf } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid, notAllowed, notFound, ServiceError } from '../http/serviceError';
import { notify } from '../notifications/notify';
import { picturesByIds } from '../playlists/playlistRoutes';
import { FRAME_MAIL_DOMAIN, findPerson, fullName, ownPlaylist } from '../world/findRecords';
import type { Friendship } from '../world/records';
import { activityResponse, addEntry, visibleEntries } from './conversations';
import { friendName, friendshipsOf, friendshipWith, isRequester, notesOf, otherSide } from './friendships';

/**
 * Counts requests still waiting for an answer, so each one accepted, declined or withdrawn makes
 * room again.
 */
const MOST_OPEN_REQUESTS = 30;

const unknownContact = () => new ServiceError(404, 'The contact does not exist', { name: 'NotFoundError' });

function friendResponse(call: SignedInCall, friendship: Friendship) {
  const { world, person, origin } = call;
  // Undefined while the invited address has no account; the e-mail then fills the name fields and
  // the avatar is left out.
  const friend = otherSide(world, friendship, person);
  const { playlistId, seenAt } = notesOf(world, friendship, person);
  // Entries come newest first, so the first one is the latest that this person may see.
  const [latest] = visibleEntries(world, friendship, person);
  return {
    username: friend?.username ?? friendship.email,
    email: friend?.email ?? friendship.email,
    fullName: friendName(world, friendship, person),
    playlistId,
    status: friendship.accepted ? 'success' : 'pending',
    lastSeenTimestamp: seenAt,
    requestTimestamp: friendship.requestedAt,
    ...(latest && { activityData: activityResponse(call, friendship, latest, ' ') }),
    ...(friend && { avatar: { url: avatarUrl(origin, friend) } }),
  };
}

/**
 * Returns a list of one or none, so that `flatMap` in the route drops requests whose sender cannot
 * be found.
 */
function inviteResponse({ world, person, origin }: SignedInCall, friendship: Friendship) {
  const requester = otherSide(world, friendship, person);
  if (!requester) return [];
  return [
    {
      createdDate: friendship.requestedAt,
      user_email: person.email,
      requester: requester.username,
      requester_firstName: requester.firstName,
      requester_lastName: requester.lastName,
      requester_email: requester.email,
      status: 'pending',
      user_fullName: fullName(person),
      username: person.username,
      playlistId: -1,
      avatar: { url: avatarUrl(origin, requester) },
    },
  ];
}

/** The name and the receiving playlist that the person gives a friend. */
function keepNotes({ world, person, body }: SignedInCall, friendship: Friendship) {
  const notes = notesOf(world, friendship, person);
  // Without a playlist in the body the earlier choice stays. Just positive ids are looked up among
  // the person's own playlists, and that happens before any note is written.
  const playlistId = Number(body.playlistId ?? notes.playlistId);
  if (playlistId > 0) ownPlaylist(world, person, playlistId);
  notes.playlistId = playlistId;
  const name = textOf(body.friendName).trim();
  // A blank name keeps the old one.
  if (name) notes.name = name;
}

function accept(call: SignedInCall, friendship: Friendship, event: 'accept' | 'auto-add') {
  const { world } = call;
  friendship.accepted = true;
  // The caller can be either side: with 'auto-add' it is the requester, with 'accept' the one who
  // was asked. Sorting out the roles here makes entry and notification come out the same in both
  // cases.
  const receiver = isRequester(friendship, call.person)
    ? otherSide(world, friendship, call.person)
    : call.person;
  const requester = receiver && otherSide(world, friendship, receiver);
  if (!receiver || !requester) return;
  // A request sent to a bare e-mail address was stored without a receiver, so the id is filled in
  // now.
  friendship.receiverId = receiver.id;
  // The requester is the actor although the other side accepted, because entries for events name
  // the one who asked.
  addEntry(world, friendship, { actorId: requester.id, event });
  const sentence = `${fullName(receiver)} accepted your friend request`;
  notify(world, requester, { title: sentence, body: sentence, event: 'zyrRequestAccepted' });
}

function ask(call: SignedInCall) {
  const { world, person, body } = call;
  const lookupKey = requiredText(body, 'lookupKey');
  const friend = findPerson(world, lookupKey);
  if (friend === person) throw invalid('You cannot add yourself as a friend');
  // A name without '@', or an address in the frames' own mail domain, can belong just to an
  // existing account, so an unknown one is an error. Any other unknown address may still be
  // invited.
  const isUserName = !lookupKey.includes('@') || lookupKey.toLowerCase().endsWith(`@${FRAME_MAIL_DOMAIN}`);
  if (!friend && isUserName) throw notFound('Username');
  const known = friendshipWith(world, person, lookupKey);
  if (known?.accepted) throw invalid('You are already friends');
  if (known && isRequester(known, person)) throw invalid('You have sent a request already');
  // The other side has already asked, so this request is taken as the answer to theirs instead of
  // creating a second friendship.
  if (known) {
    keepNotes(call, known);
    accept(call, known, 'accept');
    return friendResponse(call, known);
  }
  // Received requests and accepted friendships do not count. With 29 open requests one more goes
  // through, with 30 it is refused.
  const open = friendshipsOf(world, person).filter(entry => !entry.accepted && isRequester(entry, person));
  if (open.length >= MOST_OPEN_REQUESTS)
    throw invalid(`You cannot send more friend requests, max: ${MOST_OPEN_REQUESTS}`);

  const friendship: Friendship = {
    requesterId: person.id,
    ...(friend && { receiverId: friend.id }),
    email: friend?.email ?? lookupKey,
    accepted: false,
    requestedAt: Date.now(),
  };
  // Must come before the push: if the playlist lookup fails, no half-made request stays in the
  // list.
  keepNotes(call, friendship);
  world.friendships.push(friendship);
  // Added before a possible 'auto-add', so that in the conversation the acceptance is newer than
  // the request.
  addEntry(world, friendship, { actorId: person.id, event: 'send' });
  // Three outcomes: a friend who decides by hand is notified and the request stays pending,
  // another account is accepted at once, and an address without account waits with no
  // notification.
  if (friend?.acceptsFriendsByHand) {
    const sentence = `${fullName(person)} sent you a friend request`;
    notify(world, friend, { title: sentence, body: sentence, event: 'newRequest' });
  } else if (friend) accept(call, friendship, 'auto-add');
  return friendResponse(call, friendship);
}

/** The friendship or request that the path names. */
function named(call: SignedInCall, parameter: string): Friendship {
  const friendship = friendshipWith(call.world, call.person, call.params[parameter] ?? '');
  if (!friendship) throw unknownContact();
  return friendship;
}

/**
 * Serves both an open request and an accepted friendship, changing just the caller's own notes.
 */
function edit(call: SignedInCall) {
  const friendship = named(call, 'lookupKey');
  keepNotes(call, friendship);
  return friendResponse(call, friendship);
}

/**
 * Declining, withdrawing and unfriending all remove the record for both sides. Conversations hang
 * on that object, so a later friendship between the same two starts with an empty one.
 */
function end({ world }: SignedInCall, friendship: Friendship) {
  world.friendships.splice(world.friendships.indexOf(friendship), 1);
  return { success: true };
}

function sendPhotos(call: SignedInCall) {
  const { world, person, body } = call;
  const friends = listOf(body.friends).map(textOf);
  // One name that is not an accepted friend stops the whole request before the event goes out, so
  // nobody receives a part of it.
  if (friends.some(name => !friendshipWith(world, person, name)?.accepted))
    throw notAllowed('You can only send photos to friends');
  // Passes the friends on as the names that were sent, not as persons; listeners have to resolve
  // them.
  world.events.emit('sentToFriends', {
    sender: person,
    friends,
    pictures: picturesByIds(call, listOf(body.pictureIds)),
  });
  return { success: true };
}

export const friendRoutes: Route[] = [
  signedIn('GET /api/v1/friends', call => ({
    friends: friendshipsOf(call.world, call.person)
      .filter(friendship => friendship.accepted || isRequester(friendship, call.person))
      .map(friendship => friendResponse(call, friendship)),
  })),
  signedIn('GET /api/v1/friends/invites', call => ({
    invites: friendshipsOf(call.world, call.person)
      .filter(friendship => !friendship.accepted && !isRequester(friendship, call.person))
      .flatMap(friendship => inviteResponse(call, friendship)),
  })),
  signedIn('POST /api/v1/friends/invites', ask),
  signedIn('PUT /api/v1/friends/invites/{requester}', call => {
    const friendship = named(call, 'requester');
    // Only the person who was asked can accept. One's own request and a finished one are answered
    // as if there were none.
    if (friendship.accepted || isRequester(friendship, call.person)) throw notFound('Request');
    // Precedes `accept`, so a playlist that is refused leaves the request open.
    keepNotes(call, friendship);
    accept(call, friendship, 'accept');
    return friendResponse(call, friendship);
  }),
  signedIn('POST /api/v1/friends/invites/{lookupKey}', edit),
  // Declines a received request and withdraws one's own.
  signedIn('DELETE /api/v1/friends/invites/{requester}', call => {
    const friendship = named(call, 'requester');
    // Keeps this path to open requests; an accepted friendship is ended through the friends path
    // below.
    if (friendship.accepted) throw notFound('Request');
    return end(call, friendship);
  }),
  signedIn('PUT /api/v1/friends/activities', call => {
    const { world, person, query } = call;
    const friendship = friendshipWith(world, person, query.get('friend') ?? '');
    if (!friendship) throw unknownContact();
    // Moves the time of last look for this person alone; it comes back as `lastSeenTimestamp` in
    // the friends list.
    notesOf(world, friendship, person).seenAt = Date.now();
    return { success: true };
  }),
  signedIn('PUT /api/v1/friends/{lookupKey}', edit),
  signedIn('DELETE /api/v1/friends/{lookupKey}', call => end(call, named(call, 'lookupKey'))),
  signedIn('POST /api/v1/friends/photos', sendPhotos),
];
