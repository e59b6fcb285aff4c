import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { SHARE_LIMIT, SHARE_LIMIT_OVERRIDE } from '@/core/commonConstants';
import { fullNameOf } from '@/core/fullNameOf';
import type { Member, Person } from '@/core/records/personRecords';
import type { PlaylistSharing } from '@/core/records/playlistRecords';
import { getUserFrameRole } from '@/state/frames/frameSelectors';
import type { RootState } from '@/state/rootState';
import {
  selectAvatar,
  selectFrame,
  selectFrameMember,
  selectIsSP100MembersEnabled,
  selectPlaylist,
  selectPlaylistMember,
  selectPlaylistSharing,
  selectUser,
  selectUsername,
  selectUserProfileId,
} from '@/state/selectors';
import { mapMemberContributors, mapMemberInvites } from '@/state/sliceHelpers';
import type { MemberRow, Viewer } from './memberRights';

/** What is shared. An album may be shown for a frame; a frame has no `playlistId`. */
export interface SharedThing {
  isSharedFrame: boolean;
  playlistId: number;
  frameId: number;
}

export interface Membership extends SharedThing, Viewer {
  owner: Person | undefined;
  /** The open invitations, then the members; the owner is not among them. */
  rows: MemberRow[];
  /** False until the first response about people that nothing else has told of. */
  isKnown: boolean;
  /** Absent for a frame whose limit is not known. */
  limit: number | undefined;
}

/** As the list of albums has told it; it lacks the whole names of owners. */
function membersOf({ owner, contributors, invites }: PlaylistSharing) {
  return {
    owner: owner && { ...owner, fullName: fullNameOf(owner) },
    ...mapMemberContributors(contributors),
    ...mapMemberInvites(invites),
  };
}

const rowsOf = (keys: string[] = [], byKey: Record<string, Member> = {}, isInvite = false): MemberRow[] =>
  keys.map(key => ({ key: `${isInvite ? 'invite' : 'member'} ${key}`, member: byKey[key] ?? {}, isInvite }));

function selectFrameRole(state: RootState, frameId: number): Viewer['role'] {
  if (getUserFrameRole(selectFrame(state)[frameId]) === 'owner') return 'owner';
  const self = selectFrameMember(state)[frameId]?.contributorById[selectUsername(state) ?? ''];
  return self?.role === 'admin' ? 'admin' : 'member';
}

function selectPlaylistRole(state: RootState, playlistId: number): Viewer['role'] {
  const owner = selectPlaylistMember(state)[playlistId]?.owner;
  return !owner || owner.userProfileId === selectUserProfileId(state) ? 'owner' : 'member';
}

function selectLimit(state: RootState, { isSharedFrame, frameId }: SharedThing) {
  if (isSharedFrame) return selectFrameMember(state)[frameId]?.contributorsLimit;
  return selectIsSP100MembersEnabled(state) ? SHARE_LIMIT_OVERRIDE : SHARE_LIMIT;
}

/** What the list of albums tells: who shares this one, and of an album that is not shared, whose it is. */
function useListedSharing({ isSharedFrame, playlistId }: SharedThing): PlaylistSharing | undefined {
  const sharing = useSelector((state: RootState) => selectPlaylistSharing(state)[playlistId]);
  const isListed = useSelector((state: RootState) => playlistId in selectPlaylist(state));
  const { firstName, lastName } = useSelector(selectUser);
  const url = useSelector(selectAvatar).source?.uri;
  return useMemo(() => {
    if (isSharedFrame || !isListed) return undefined;
    return sharing ?? { owner: { firstName, lastName, avatar: { url } } };
  }, [isSharedFrame, isListed, sharing, firstName, lastName, url]);
}

/** Everybody who shares this one album or frame, and what the user is to it. */
export function useMembership(thing: SharedThing): Membership {
  const { isSharedFrame, playlistId, frameId } = thing;
  const loaded = useSelector((state: RootState) =>
    isSharedFrame ? selectFrameMember(state)[frameId] : selectPlaylistMember(state)[playlistId],
  );
  const listed = useListedSharing(thing);
  const role = useSelector((state: RootState) =>
    isSharedFrame ? selectFrameRole(state, frameId) : selectPlaylistRole(state, playlistId),
  );
  const limit = useSelector((state: RootState) => selectLimit(state, thing));
  const userProfileId = useSelector(selectUserProfileId);
  return useMemo(() => {
    const record = loaded?.contributors || !listed ? loaded : membersOf(listed);
    const rows = [
      ...rowsOf(record?.invites, record?.inviteById, true),
      ...rowsOf(record?.contributors, record?.contributorById),
    ];
    const isKnown = record?.contributors !== undefined;
    const owner = record?.owner;
    return { isSharedFrame, playlistId, frameId, role, userProfileId, owner, rows, isKnown, limit };
  }, [isSharedFrame, playlistId, frameId, role, userProfileId, loaded, listed, limit]);
}

/** How many more people may be invited. */
export const roomOf = ({ limit = Number.POSITIVE_INFINITY, rows }: Membership) => limit - rows.length;
