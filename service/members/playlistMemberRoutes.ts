/*
 * Serves the sharing of playlists: invitations, members, leaving, and pictures that members add or
 * take out. What a request may do depends on the lookup it starts with: own for managing members,
 * shown for what members may do as well. Membership changes go through the helpers from
 * memberships, then the badge of the invited person is brought in line and a notification is sent.
 * There are no admins here as there are for frames; the owner alone invites and removes.
 */
import { listOf, pathNumber, queryList, requiredText } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid, notAllowed, ServiceError } from '../http/serviceError';
import { badgeOf, changeBadge } from '../notifications/badges';
import { notify } from '../notifications/notify';
import { addPictures, touch, uniqueHtmlId } from '../playlists/playlistItems';
import { coversOf } from '../playlists/playlistResponses';
import { picturesByIds } from '../playlists/playlistRoutes';
import { fullName, ownPlaylist, personById, visiblePlaylist } from '../world/findRecords';
import type { Membership, Person, Playlist } from '../world/records';
import type { World } from '../world/world';
import {
  answerInvitations,
  findMember,
  invite,
  invitedNames,
  invitee,
  memberIds,
  membersResponse,
  openInvitation,
  ownerResponse,
  removeMember,
  sharableFriends,
} from './memberships';

const MEMBER_LIMIT = 10;
const LARGE_MEMBER_LIMIT = 100;

/**
 * The larger limit hangs on a feature of the owner, not of the people who are invited.
 */
const memberLimit = (owner: Person) =>
  owner.features.includes('shared_playlist_members_100') ? LARGE_MEMBER_LIMIT : MEMBER_LIMIT;

const shown = (call: SignedInCall) =>
  visiblePlaylist(call.world, call.person, pathNumber(call, 'playlistId'));
/**
 * The stricter lookup: a member who can see the playlist still gets 403 here, as the tests expect.
 */
const own = (call: SignedInCall) => ownPlaylist(call.world, call.person, pathNumber(call, 'playlistId'));

function notifyAbout(
  world: World,
  person: Person | undefined,
  playlist: Playlist,
  action: string,
  body: string,
  target?: object,
) {
  // Nobody to tell, for example an invited address without an account.
  if (!person) return;
  const details = { action, playlistId: playlist.id, ...(target && { target }) };
  notify(world, person, {
    title: playlist.name,
    body,
    event: 'zyrDataUpdate',
    object: 'sharedPlaylists',
    details,
  });
}

/**
 * Keeps both invitation lists of a badge in step: an open invitation is entered in each, a closed
 * one is taken out of each.
 */
function markInvitation(world: World, person: Person, memberId: number, isOpen: boolean) {
  const badge = badgeOf(world, person.username);
  // Badge ids may be numbers or strings, so they are compared as numbers. Taking the id out before
  // adding it avoids duplicates: from 3 and '7', opening 7 gives 3 and 7, closing it gives 3.
  const next = (ids: (string | number)[]) => [
    ...ids.filter(id => Number(id) !== memberId),
    ...(isOpen ? [memberId] : []),
  ];
  changeBadge(world, person, {
    playlistInvite: next(badge.playlistInvite),
    unseenPlaylistInvite: next(badge.unseenPlaylistInvite),
  });
}

/**
 * Serves new invitations and the resend route alike. Sending again marks the invitation as unseen
 * once more, while an accepted member gets nothing.
 */
function announceInvitation({ world, person }: SignedInCall, playlist: Playlist, member: Membership) {
  const invited = invitee(world, member);
  if (!invited || member.accepted) return;
  markInvitation(world, invited, member.memberId, true);
  const sentence = `${fullName(person)} invited you to the album ${playlist.name}`;
  notifyAbout(world, invited, playlist, 'invite-received', sentence);
}

function inviteAll(call: SignedInCall, playlist: Playlist, names: string[]) {
  const { world, person } = call;
  if (playlist.type !== 'normal') throw notAllowed('This playlist cannot be shared');
  // The limit is read from the caller, which works because both callers resolve the playlist
  // through own first. Pending invitations count: with a limit of 10, 8 entries and 2 names fit, 9
  // and 2 do not.
  if (playlist.members.length + names.length > memberLimit(person)) {
    throw new ServiceError(400, 'The playlist has no room for more members', {
      name: 'ReachMaxSharedPlaylistLimit',
    });
  }
  // Resolves all names before the first announcement, so a name that invite rejects ends the
  // request before anybody is notified.
  const members = names.map(name => invite(world, playlist, name));
  for (const member of members) announceInvitation(call, playlist, member);
  touch(playlist);
  return members;
}

function changeMembers(call: SignedInCall) {
  const { world, body } = call;
  const playlist = own(call);
  const [added, removed] = [invitedNames(body.add), memberIds(body.remove)];
  if (added.length + removed.length === 0) throw invalid('Nobody is named');
  // Removal comes before the invitations, so the places it frees count in inviteAll: from 10
  // entries, one out and one in gives 10 again, which fits.
  for (const id of removed) {
    const member = removeMember(playlist, id);
    const person = invitee(world, member);
    // Clears the badge for pending and accepted people alike; without this a withdrawn invitation
    // would stay in their badge.
    if (person) markInvitation(world, person, id, false);
    // The record is already out of the list, but its flag still tells which of the two cases this
    // was.
    const action = member.accepted ? 'member-removed' : 'invite-removed';
    notifyAbout(world, person, playlist, action, `The album ${playlist.name} is no longer shared with you`);
  }
  // Skipped when people are just removed, since inviteAll would otherwise check type and limit
  // without need.
  if (added.length > 0) inviteAll(call, playlist, added);
  touch(playlist);
  return { success: true };
}

function answerInvites(call: SignedInCall) {
  const { world, person } = call;
  // The callback runs after an invitation was answered, so member.accepted holds the answer given.
  return answerInvitations(call, world.playlists, (playlist, member) => {
    touch(playlist);
    // Joined or declined, the invitation is no longer open and leaves both badge lists.
    markInvitation(world, person, member.memberId, false);
    const verb = member.accepted ? 'joined' : 'declined';
    const target = {
      playlistId: playlist.id,
      playlistName: playlist.name,
      friend: { fullName: fullName(person), username: person.username },
    };
    notifyAbout(
      world,
      personById(world, playlist.ownerId),
      playlist,
      member.accepted ? 'invite-accepted' : 'invite-rejected',
      `${fullName(person)} ${verb} your album ${playlist.name}`,
      target,
    );
  });
}

/** Members take out what they added themselves, the owner anything. */
function removeItems(call: SignedInCall) {
  const playlist = shown(call);
  const ids = new Set(queryList(call, 'id'));
  // Ids that match no item are ignored and do not appear in the count that is returned.
  const removed = playlist.items.filter(item => ids.has(uniqueHtmlId(item)));
  const isOwner = playlist.ownerId === call.person.id;
  // All or nothing: if a member names one own item and one of somebody else, the request is
  // refused before either is taken out.
  if (!isOwner && removed.some(({ addedBy }) => addedBy !== call.person.id)) throw notAllowed();
  playlist.items = playlist.items.filter(item => !removed.includes(item));
  touch(playlist);
  return { success: true, removed: removed.length };
}

function leave(call: SignedInCall) {
  const { world, person } = call;
  const playlist = shown(call);
  // The owner has no entry in members and therefore ends in the refusal below.
  const member = playlist.members.find(entry => entry.accepted && entry.personId === person.id);
  if (!member) throw notAllowed('The owner cannot leave');
  removeMember(playlist, member.memberId);
  touch(playlist);
  const owner = personById(world, playlist.ownerId);
  notifyAbout(world, owner, playlist, 'quit', `${fullName(person)} left your album ${playlist.name}`);
  return { success: true };
}

const ROOT = '/api/v3/shared/playlists';

export const playlistMemberRoutes: Route[] = [
  signedIn(`GET ${ROOT}/invites`, call => {
    const { world, person, origin } = call;
    return world.playlists.flatMap(playlist => {
      const invitation = openInvitation(world, person, playlist);
      if (!invitation) return [];
      return [
        {
          memberId: invitation.memberId,
          owner: ownerResponse(call, playlist.ownerId),
          playlistName: playlist.name,
          coverUrls: coversOf(world, origin, playlist),
        },
      ];
    });
  }),
  signedIn(`POST ${ROOT}/invites`, answerInvites),
  signedIn(`GET ${ROOT}/{playlistId}/friends`, call => sharableFriends(call, shown(call))),
  signedIn(`GET ${ROOT}/{playlistId}/members`, call => membersResponse(call, shown(call))),
  signedIn(`POST ${ROOT}/{playlistId}/members`, changeMembers),
  signedIn(`POST ${ROOT}/{playlistId}/member/add`, call => {
    const playlist = own(call);
    // One name goes in, so the returned list has one entry: the new invitation or the one that was
    // already there.
    const [member] = inviteAll(call, playlist, [requiredText(call.body, 'key')]);
    const { contributors, invites } = membersResponse(call, playlist);
    // The person may have joined long ago, so the contributors are searched as well as the
    // invites.
    return [...invites, ...contributors].find(({ memberId }) => memberId === member?.memberId);
  }),
  signedIn(`POST ${ROOT}/{playlistId}/members/{memberId}/resend`, call => {
    const playlist = own(call);
    // An unknown id ends in not found; for a member who has accepted, the call succeeds without
    // sending anything.
    announceInvitation(call, playlist, findMember(playlist, pathNumber(call, 'memberId')));
    return { success: true };
  }),
  signedIn(`DELETE ${ROOT}/{playlistId}/members/self`, leave),
  signedIn(`POST ${ROOT}/{playlistId}/items`, call => {
    // Wrapping with Object() makes a null entry yield an undefined id instead of an exception.
    const ids = listOf(call.body.items).map(entry => (Object(entry) as Record<string, unknown>).pictureId);
    // Uses shown, so members can add pictures too, not just the owner.
    addPictures(call.world, call.person, shown(call), picturesByIds(call, ids));
    return { success: true };
  }),
  signedIn(`DELETE ${ROOT}/{playlistId}/items`, removeItems),
];
