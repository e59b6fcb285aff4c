/*
 * Holds the membership rules that playlists and frames have in common, working on anything with an
 * owner and a list of members. An invitation and a membership are the same record: invite adds it
 * with accepted false, and answerInvitations either sets accepted and the person's id or takes the
 * record out. The functions change the list in place and leave permissions, limits and
 * notifications to the calling routes. The response builders turn these records into what the
 * caller gets to see.
 */
import { avatarUrl } from '../account/avatarRoutes';
import { hasReachedFrameLimit } from '../account/limits';
import { friendName, friendshipsOf, friendshipWith, isRequester, otherSide } from '../friends/friendships';
import { listOf, textOf } from '../http/fields';
import type { SignedInCall } from '../http/routes';
import { invalid, notFound } from '../http/serviceError';
import { findPerson, fullName, personById } from '../world/findRecords';
import type { Membership, Person } from '../world/records';
import type { World } from '../world/world';

/** Something that people share: a playlist or a frame. */
interface Shared {
  ownerId: number;
  /**
   * Pending invitations and accepted members together; the owner is not among them.
   */
  members: Membership[];
}

/** Whom an invitation belongs to; an account that was made later with the invited address counts too. */
export const invitee = (world: World, { personId, email }: Membership): Person | undefined =>
  personById(world, personId) ?? findPerson(world, email);

/**
 * Compares the records themselves, not their ids, so the person passed in must be the very object
 * that the lookups return.
 */
export const openInvitation = (world: World, person: Person, { members }: Shared) =>
  members.find(member => !member.accepted && invitee(world, member) === person);

/**
 * An address without an account stands in for the name and gets no user fields. The frame limit is
 * looked up just for pending people with an account, and contributorId appears once the invitation
 * is accepted.
 */
function memberResponse({ world, person, origin }: SignedInCall, member: Membership) {
  const account = invitee(world, member);
  const friendship = friendshipWith(world, person, member.email);
  const name = account ? fullName(account) : member.email;
  return {
    memberId: member.memberId,
    email: member.email,
    fullName: name,
    friendName: friendship ? friendName(world, friendship, person) : name,
    isFriend: friendship?.accepted ?? false,
    role: member.role,
    frameLimitReached: !member.accepted && account !== undefined && hasReachedFrameLimit(world, account),
    ...(account && {
      username: account.username,
      userProfileId: account.id,
      avatar: { url: avatarUrl(origin, account) },
    }),
    ...(member.accepted && account && { contributorId: account.id }),
  };
}

export function ownerResponse({ world, origin }: SignedInCall, ownerId: number) {
  const owner = personById(world, ownerId);
  if (!owner) throw notFound('Owner');
  const { id: userProfileId, username, email, firstName, lastName } = owner;
  return {
    userProfileId,
    username,
    email,
    firstName,
    lastName,
    fullName: fullName(owner),
    avatar: { url: avatarUrl(origin, owner) },
  };
}

export const membersResponse = (call: SignedInCall, { ownerId, members }: Shared) => ({
  owner: ownerResponse(call, ownerId),
  contributors: members.filter(({ accepted }) => accepted).map(member => memberResponse(call, member)),
  invites: members.filter(({ accepted }) => !accepted).map(member => memberResponse(call, member)),
});

/** The person's friends, asked ones included, who neither take part nor are invited. */
export function sharableFriends({ world, person, origin }: SignedInCall, { ownerId, members }: Shared) {
  // May contain undefined, from an invited address without an account. That is why the check below
  // first asks whether there is a friend at all; otherwise such an invitation would hide all
  // friends without an account.
  const present = new Set([personById(world, ownerId), ...members.map(member => invitee(world, member))]);
  // Requests that others sent to this person and that are still open stay out.
  const friends = friendshipsOf(world, person).filter(
    friendship => friendship.accepted || isRequester(friendship, person),
  );
  return {
    friends: friends.flatMap(friendship => {
      const friend = otherSide(world, friendship, person);
      if (friend && present.has(friend)) return [];
      return [
        {
          hasOwnAccount: friend !== undefined,
          username: friend?.username ?? '',
          contactEmail: friend?.email ?? friendship.email,
          fullName: friendName(world, friendship, person),
          status: friendship.accepted ? 'success' : 'pending',
          ...(friend && { avatar: { url: avatarUrl(origin, friend) } }),
        },
      ];
    }),
  };
}

/** Invites an address or a user name; somebody who is there already is not invited twice. */
export function invite(world: World, shared: Shared, nameOrEmail: string): Membership {
  const account = findPerson(world, nameOrEmail);
  if (!account && !/.@.+\../.test(nameOrEmail)) throw notFound('Username');
  // For an address without an account the left side is undefined, so the comparison lets it
  // through.
  if (account?.id === shared.ownerId) throw invalid('The owner takes part already');
  const email = account?.email ?? nameOrEmail.toLowerCase();
  // Ignores case on both sides, since an account's address is taken over as it is. A match is
  // returned unchanged, whether pending or accepted, so callers must look at accepted before they
  // announce anything.
  const known = shared.members.find(member => member.email.toLowerCase() === email.toLowerCase());
  if (known) return known;
  const member: Membership = {
    memberId: world.nextId(),
    ...(account && { personId: account.id }),
    email,
    accepted: false,
    role: 'member',
  };
  shared.members.push(member);
  return member;
}

/** The names in `add: [{ email } or { username }]`. */
export const invitedNames = (value: unknown) =>
  listOf(value).map(entry => {
    // Object() turns null into an empty object, which keeps the destructuring from throwing on a
    // malformed entry.
    const { email, username } = Object(entry) as Record<string, unknown>;
    return textOf(email) || textOf(username);
  });

/**
 * An entry without memberId becomes NaN, which equals no id, so the later search ends in not
 * found.
 */
export const memberIds = (value: unknown) =>
  listOf(value).map(entry => Number((Object(entry) as Record<string, unknown>).memberId));

export function findMember({ members }: Shared, memberId: number): Membership {
  const member = members.find(entry => entry.memberId === memberId);
  if (!member) throw notFound('Member');
  return member;
}

/**
 * Hands back the removed record, because callers still need its address and accepted flag to tell
 * the person.
 */
export function removeMember(shared: Shared, memberId: number): Membership {
  const member = findMember(shared, memberId);
  shared.members.splice(shared.members.indexOf(member), 1);
  return member;
}

/** Accepts or declines invitations of the signed-in person; those of others do not exist for them. */
export function answerInvitations<Thing extends Shared>(
  { world, person, body }: SignedInCall,
  things: Thing[],
  answered: (thing: Thing, member: Membership) => void,
) {
  const accepted = memberIds(body.accept);
  for (const memberId of [...accepted, ...memberIds(body.reject)]) {
    // Searching through open invitations limits the answer to the caller's own. An id that was
    // just answered is no longer open, so naming it twice ends in not found.
    const thing = things.find(entry => openInvitation(world, person, entry)?.memberId === memberId);
    if (!thing) throw notFound('Invitation');
    // Fetched before the change, so that a declined record is still at hand for the callback.
    const member = findMember(thing, memberId);
    // Storing the person's id ties an invitation made by address to the account; membership checks
    // compare this id.
    if (accepted.includes(memberId)) Object.assign(member, { accepted: true, personId: person.id });
    else removeMember(thing, memberId);
    // Runs after the change: accepted is true for a joined member and still false for a declined
    // one.
    answered(thing, member);
  }
  return { success: true };
}
