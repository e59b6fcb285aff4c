/*
 * Works out, without side effects, what a viewer may do with one row of a member list.
 * `memberRights` first settles whether the row is the viewer's own and whether the viewer manages
 * the list, then splits on `isSharedFrame`. Outside a shared frame `playlistActions` picks the
 * actions; inside one, `managerActions` serves owners and admins, and other viewers get at most
 * the action for their own row.
 */
import type { Member } from '@/core/records/personRecords';

export type MemberAction =
  | 'removeMember'
  | 'resendInvite'
  | 'withdrawSharedPlaylistInvite'
  | 'addFriend'
  | 'appointAsFrameAdmin'
  | 'demoteAsFrameAdmin'
  | 'removeFrameMember'
  | 'withdrawFrameMemberInvitation'
  | 'removeFrameMemberGoBack';

/** Who looks at the list. */
export interface Viewer {
  isSharedFrame: boolean;
  role: 'owner' | 'admin' | 'member';
  userProfileId: number | undefined;
}

export interface MemberRow {
  key: string;
  member: Member;
  isInvite: boolean;
}

export interface MemberRights {
  isSelf: boolean;
  hasMoreButton: boolean;
  /** The invited person has too many frames: an explanation takes the place of the actions. */
  isUnableToJoin: boolean;
  actions: MemberAction[];
}

function playlistActions(isOwner: boolean, { contributorId, isFriend }: Member): MemberAction[] {
  // Goes by `contributorId`, not `isInvite`: without an id there is nobody to remove, so the
  // invitation is resent or withdrawn instead.
  if (isOwner) return contributorId ? ['removeMember'] : ['resendInvite', 'withdrawSharedPlaylistInvite'];
  return isFriend ? [] : ['addFriend'];
}

function managerActions({ member, isInvite }: MemberRow, isSelf: boolean): MemberAction[] {
  const removal = isInvite ? 'withdrawFrameMemberInvitation' : 'removeFrameMember';
  return [
    member.role === 'admin' ? 'demoteAsFrameAdmin' : 'appointAsFrameAdmin',
    isSelf ? 'removeFrameMemberGoBack' : removal,
  ];
}

/** What the viewer may do with one member or invitation of an album or a frame. */
export function memberRights(viewer: Viewer, row: MemberRow): MemberRights {
  const { member, isInvite } = row;
  // The first test matters: an invitation without an id and a viewer without a profile id would
  // otherwise compare as equal and count as the viewer's own row.
  const isSelf = member.contributorId !== undefined && member.contributorId === viewer.userProfileId;
  const manages = viewer.role !== 'member';

  if (!viewer.isSharedFrame) {
    // For a plain member, a friend's row gives false && … = false, in step with the empty action
    // list; somebody who is not a friend gives true and `addFriend`.
    const hasMoreButton = isInvite || (!isSelf && (manages || !member.isFriend));
    return { isSelf, hasMoreButton, isUnableToJoin: false, actions: playlistActions(manages, member) };
  }
  const ownActions: MemberAction[] = isSelf ? ['removeFrameMemberGoBack'] : [];
  return {
    isSelf,
    hasMoreButton: isInvite || manages || isSelf,
    isUnableToJoin: isInvite && !!member.frameLimitReached,
    actions: manages ? managerActions(row, isSelf) : ownActions,
  };
}
