/*
 * Answers the requests about who shares a frame: inviting, removing, changing roles, leaving,
 * answering invitations and listing what was lost. A handler first resolves the frame through
 * shown or managed, which settles whether the caller may go on, then changes frame.members with
 * the helpers from memberships and finally notifies the people concerned. Next to the members
 * there is a second state, a list per person of frames taken away from them. Removal of an
 * accepted member adds to it; accepting a new invitation or acknowledging the loss clears the
 * entry.
 */
import { FRAME_LIMIT_REACHED, hasReachedFrameLimit } from '../account/limits';
import { pathNumber } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid, notAllowed, notFound } from '../http/serviceError';
import { badgeOf, changeBadge } from '../notifications/badges';
import { notify } from '../notifications/notify';
import { playlistResponse } from '../playlists/playlistResponses';
import { fullName, personById, visibleFrame } from '../world/findRecords';
import type { Frame, Membership, Person } from '../world/records';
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

/**
 * Counts pending invitations too, because frame.members holds both kinds.
 */
const MEMBER_LIMIT = 20;

/** Frames that somebody lost access to, until they take note of it. */
const lostFrames = (_world: World) => new Map<number, Frame[]>();

/**
 * Falls back to a fresh empty list that is not stored, so callers can filter or spread the result
 * without a check.
 */
const lostBy = (world: World, person: Person) => world.store(lostFrames).get(person.id) ?? [];

/**
 * Writes a new list instead of editing the old one; an id that is not in it changes nothing.
 */
const forgetLostFrame = (world: World, person: Person, frameId: number) =>
  world.store(lostFrames).set(
    person.id,
    lostBy(world, person).filter(({ id }) => id !== frameId),
  );

/**
 * Forgetting first keeps a frame from being listed twice: with frames 4 and 9 lost, losing 4 again
 * gives 9, 4.
 */
export function loseFrame(world: World, person: Person, frame: Frame) {
  forgetLostFrame(world, person, frame.id);
  world.store(lostFrames).set(person.id, [...lostBy(world, person), frame]);
}

/**
 * Looks the frame up on behalf of the caller, so handlers built on it deal just with frames this
 * person may see.
 */
const shown = (call: SignedInCall) => visibleFrame(call.world, call.person, pathNumber(call, 'frameId'));

/**
 * Yields undefined for the owner, whom invite refuses to add to the members, and for somebody
 * whose invitation is still open.
 */
export const membershipOf = (frame: Frame, person: Person) =>
  frame.members.find(member => member.accepted && member.personId === person.id);

/** The owner and the admins look after the members and their roles. */
function managed(call: SignedInCall): Frame {
  // Visibility comes before the role, so an outsider learns that the frame is not found, while a
  // plain member is told that the action is not allowed.
  const frame = shown(call);
  const isAdmin = membershipOf(frame, call.person)?.role === 'admin';
  if (frame.ownerId !== call.person.id && !isAdmin) throw notAllowed();
  return frame;
}

/**
 * Accepts a missing person so that callers can pass on the result of a lookup directly; an invited
 * address may have no account yet.
 */
function notifyAbout(world: World, person: Person | undefined, frame: Frame, action: string, body: string) {
  if (!person) return;
  notify(world, person, {
    title: frame.name,
    body,
    event: 'zyrDataUpdate',
    object: 'sharedFrames',
    details: { action, target: { framePk: frame.id } },
  });
}

/**
 * Also runs when somebody is named again: invite then returns the existing entry, so a pending
 * person is notified once more, while an accepted member hears nothing.
 */
function announceInvitation({ world, person }: SignedInCall, frame: Frame, member: Membership) {
  const invited = invitee(world, member);
  if (!invited || member.accepted) return;
  const { unseenFrameInvite } = badgeOf(world, invited.username);
  // The set keeps a repeated invitation from doubling the badge: 7 added to a list holding 7 and 8
  // leaves 7 and 8.
  changeBadge(world, invited, { unseenFrameInvite: [...new Set([...unseenFrameInvite, member.memberId])] });
  const sentence = `${fullName(person)} invited you to the frame ${frame.name}`;
  notifyAbout(world, invited, frame, 'shared-frame-invite-received', sentence);
}

function changeMembers(call: SignedInCall) {
  const { world, body } = call;
  const frame = managed(call);
  const [added, removed] = [invitedNames(body.add), memberIds(body.remove)];
  if (added.length + removed.length === 0) throw invalid('Nobody is named');
  // Checked before anything is changed: 18 entries and 2 new names fit, 19 and 2 do not.
  if (frame.members.length + added.length > MEMBER_LIMIT)
    throw invalid('The frame has no room for more members');
  for (const id of removed) {
    const member = removeMember(frame, id);
    const person = invitee(world, member);
    // Just those who had access lose something; a withdrawn invitation sends the notification
    // below but leaves no entry among the lost frames.
    if (person && member.accepted) loseFrame(world, person, frame);
    const sentence = `The frame ${frame.name} is no longer shared with you`;
    notifyAbout(world, person, frame, 'shared-frame-invite-removed', sentence);
  }
  for (const name of added) announceInvitation(call, frame, invite(world, frame, name));
  return { success: true };
}

function changeRoles(call: SignedInCall) {
  const { world, body } = call;
  const frame = managed(call);
  // Promotions run before demotions, so an id named in both lists ends up as a member. The const
  // assertion keeps each role a literal type instead of a plain string, which the assignment to
  // member.role relies on.
  for (const [ids, role, action] of [
    [memberIds(body.promote), 'admin', 'shared-frame-member-promoted'],
    [memberIds(body.demote), 'member', 'shared-frame-member-demoted'],
  ] as const) {
    for (const id of ids) {
      const member = findMember(frame, id);
      member.role = role;
      notifyAbout(world, invitee(world, member), frame, action, `Your role on ${frame.name} changed`);
    }
  }
  return { success: true };
}

function leave(call: SignedInCall) {
  const { world, person } = call;
  const frame = shown(call);
  const member = membershipOf(frame, person);
  // Whoever sees the frame without an accepted membership ends here, which is the owner's case.
  if (!member) throw notAllowed('The owner cannot leave');
  // Leaving on one's own does not call loseFrame, so the frame does not turn up in the person's
  // unshared list.
  removeMember(frame, member.memberId);
  const owner = personById(world, frame.ownerId);
  const sentence = `${fullName(person)} left your frame ${frame.name}`;
  notifyAbout(world, owner, frame, 'shared-frame-member-quitted', sentence);
  return { success: true };
}

function answerInvites(call: SignedInCall) {
  const { world, person, body } = call;
  // Stands before answerInvitations so that a refusal leaves the invitations untouched. A request
  // that merely declines passes even at the limit.
  if (memberIds(body.accept).length > 0 && hasReachedFrameLimit(world, person))
    throw invalid(FRAME_LIMIT_REACHED);
  return answerInvitations(call, world.frames, (frame, member) => {
    // Somebody who lost this frame earlier and now joins again should no longer see it listed as
    // lost.
    if (member.accepted) forgetLostFrame(world, person, frame.id);
    const verb = member.accepted ? 'accepted' : 'declined';
    const sentence = `${fullName(person)} ${verb} your invitation to ${frame.name}`;
    notifyAbout(world, personById(world, frame.ownerId), frame, `shared-frame-invite-${verb}`, sentence);
  });
}

const ROOT = '/api/v3/shared-frames';

export const frameMemberRoutes: Route[] = [
  signedIn(`GET ${ROOT}/unshared`, call =>
    lostBy(call.world, call.person).map(({ id, name, model, color, ownerId }) => {
      const owner = ownerResponse(call, ownerId);
      return {
        id,
        name,
        model,
        color,
        ownerUsername: owner.username,
        ownerFirstName: owner.firstName,
        ownerLastName: owner.lastName,
        ownerFirstLastName: owner.fullName,
        ownerFriendName: owner.fullName,
        ownerEmail: owner.email,
      };
    }),
  ),
  signedIn(`DELETE ${ROOT}/unshared/{frameId}`, call => {
    const { world, person } = call;
    const frameId = pathNumber(call, 'frameId');
    // Looks in the lost list rather than calling shown, since the person can no longer see the
    // frame. Acknowledging the same frame a second time gives not found.
    if (!lostBy(world, person).some(({ id }) => id === frameId)) throw notFound('Frame');
    forgetLostFrame(world, person, frameId);
    return { success: true };
  }),
  signedIn(`GET ${ROOT}/invites`, call =>
    call.world.frames.flatMap(frame => {
      // A frame without an open invitation for the caller contributes an empty array, which
      // flatMap drops.
      const invitation = openInvitation(call.world, call.person, frame);
      if (!invitation) return [];
      // framePk is the record's id, which the other routes take in their path; frameId in the
      // answer is a separate field of the frame.
      const { id: framePk, name: frameName, model, color, frameId } = frame;
      const { memberId, role } = invitation;
      const owner = ownerResponse(call, frame.ownerId);
      return [{ framePk, memberId, role, owner, frameName, model, color, frameId }];
    }),
  ),
  signedIn(`POST ${ROOT}/invites`, answerInvites),
  signedIn(`GET ${ROOT}/{frameId}/playlists`, call => {
    const { world, person, origin } = call;
    const { playlistIds } = shown(call);
    // An id whose playlist no longer exists is skipped: ids 4 and 9 with just 4 present give one
    // entry.
    const playlists = playlistIds.flatMap(id => world.playlists.find(playlist => playlist.id === id) ?? []);
    return playlists.map(playlist => {
      const owner = personById(world, playlist.ownerId);
      return {
        ...playlistResponse(world, origin, person, playlist),
        userProfileId: playlist.ownerId,
        firstLastName: owner && fullName(owner),
        friendName: owner && fullName(owner),
        frameCount: world.frames.filter(frame => frame.playlistIds.includes(playlist.id)).length,
      };
    });
  }),
  signedIn(`GET ${ROOT}/{frameId}/members`, call => ({
    ...membersResponse(call, shown(call)),
    contributorsLimit: MEMBER_LIMIT,
  })),
  signedIn(`GET ${ROOT}/{frameId}/friends`, call => sharableFriends(call, shown(call))),
  signedIn(`POST ${ROOT}/{frameId}/members`, changeMembers),
  signedIn(`POST ${ROOT}/{frameId}/members/roles`, changeRoles),
  signedIn(`DELETE ${ROOT}/{frameId}/members/self`, leave),
];
