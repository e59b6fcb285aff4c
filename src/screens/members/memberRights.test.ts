/*
 * Checks what a viewer may do with each kind of person, as a table of place, role, person and
 * expected offer. A helper builds the viewer and the row from these words and condenses the
 * resulting rights into one value to compare.
 */
import type { Member } from '@/core/records/personRecords';
import { memberRights, type Viewer } from './memberRights';

/**
 * Id 1 is also the viewer's own, which makes the first two people the user. Invited people have no
 * id.
 */
const people = {
  self: { contributorId: 1 },
  'self as admin': { contributorId: 1, role: 'admin' },
  stranger: { contributorId: 2 },
  friend: { contributorId: 3, isFriend: true },
  admin: { contributorId: 4, role: 'admin' },
  invited: {},
  'invited friend': { isFriend: true },
  'invited with too many frames': { frameLimitReached: true },
} satisfies Record<string, Member>;

/**
 * An empty list is not the same as 'no button': there the button exists, but no action stands
 * behind it.
 */
type Offer = string[] | 'no button' | 'explanation';

function offer(place: string, role: Viewer['role'], who: keyof typeof people): Offer {
  const viewer = { isSharedFrame: place === 'frame', role, userProfileId: 1 };
  // The invitation is read from the name, so the key of a further invited person has to begin with
  // 'invited'.
  const row = { key: who, member: people[who], isInvite: who.startsWith('invited') };
  const { hasMoreButton, isUnableToJoin, actions } = memberRights(viewer, row);
  // A missing button outranks the rest, and the explanation replaces the actions.
  if (!hasMoreButton) return 'no button';
  return isUnableToJoin ? 'explanation' : actions;
}

// Too many frames matter only on a frame: an album's owner gets the same two actions for that
// invitation as for any other. Taking oneself off a frame is an action of its own,
// removeFrameMemberGoBack, apart from removing others.
test.each<[string, Viewer['role'], keyof typeof people, Offer]>([
  ['album', 'owner', 'self', 'no button'],
  ['album', 'owner', 'friend', ['removeMember']],
  ['album', 'owner', 'invited', ['resendInvite', 'withdrawSharedPlaylistInvite']],
  ['album', 'owner', 'invited with too many frames', ['resendInvite', 'withdrawSharedPlaylistInvite']],
  ['album', 'member', 'self', 'no button'],
  ['album', 'member', 'friend', 'no button'],
  ['album', 'member', 'stranger', ['addFriend']],
  ['album', 'member', 'invited', ['addFriend']],
  ['album', 'member', 'invited friend', []],
  ['frame', 'owner', 'stranger', ['appointAsFrameAdmin', 'removeFrameMember']],
  ['frame', 'owner', 'admin', ['demoteAsFrameAdmin', 'removeFrameMember']],
  ['frame', 'owner', 'invited', ['appointAsFrameAdmin', 'withdrawFrameMemberInvitation']],
  ['frame', 'owner', 'invited with too many frames', 'explanation'],
  ['frame', 'admin', 'stranger', ['appointAsFrameAdmin', 'removeFrameMember']],
  ['frame', 'admin', 'self as admin', ['demoteAsFrameAdmin', 'removeFrameMemberGoBack']],
  ['frame', 'member', 'self', ['removeFrameMemberGoBack']],
  ['frame', 'member', 'stranger', 'no button'],
  ['frame', 'member', 'admin', 'no button'],
  ['frame', 'member', 'invited', []],
  ['frame', 'member', 'invited with too many frames', 'explanation'],
])('%s: what its %s is offered for "%s"', (place, role, who, expected) => {
  expect(offer(place, role, who)).toEqual(expected);
});
