/*
 * Filters a frame's owner and admins down to those with no place in the album. The owner comes
 * first, then the admins in the frame's order.
 */
import type { Person } from '@/core/records/personRecords';
import type { SharedFrameMembers } from '@/core/records/sharedFrameRecords';
import type { SharedPlaylistMembers } from '@/state/members/sharedPlaylistsSlice';

/** Who sees an album only because it is on their frame: the frame's owner and its admins. */
export function frameViewers(
  frame: SharedFrameMembers | undefined,
  playlist: SharedPlaylistMembers | undefined,
  userProfileId: number | undefined,
): Person[] {
  if (!frame) return [];
  // The user and the album's owner are told by profile id, members and invitees by key. Somebody
  // whose id is missing or 0 is not listed.
  const isViewer = (key: string, profileId: number | undefined) =>
    !!profileId &&
    profileId !== userProfileId &&
    profileId !== playlist?.owner?.userProfileId &&
    !playlist?.contributorById?.[key] &&
    !playlist?.inviteById?.[key];

  const { owner, contributors, contributorById } = frame;
  const admins = contributors.flatMap(key => {
    const member = contributorById[key];
    return member?.role === 'admin' && isViewer(key, member.contributorId) ? [member] : [];
  });
  // The owner has no key of their own, so the user name is tried first and then the e-mail.
  const isOwnerViewer = owner && isViewer(owner.username || owner.email || '', owner.userProfileId);
  return isOwnerViewer ? [owner, ...admins] : admins;
}
