import type { Friend, FriendInvite } from '@/core/records/friendRecords';
import type { PlaylistInvitation } from '@/core/records/playlistRecords';

/** All the albums to which one person has invited the user. */
export interface InvitationGroup {
  key: string;
  playlists: PlaylistInvitation[];
}

/** The rows above the friends: album invitations by person, then the friend requests of everybody else. */
export function getProcessInvites(
  sharedPlaylistInvites: PlaylistInvitation[],
  friends: Friend[],
  friendInvites: FriendInvite[],
): (InvitationGroup | FriendInvite)[] {
  const groups = new Map<string, PlaylistInvitation[]>();
  for (const invitation of sharedPlaylistInvites) {
    const key = invitation.owner?.username;
    if (key) groups.set(key, [...(groups.get(key) ?? []), invitation]);
  }
  for (const { email = '' } of friends) groups.delete(email);
  return [
    ...[...groups].map(([key, playlists]) => ({ key, playlists })),
    ...friendInvites.filter(({ requester }) => !groups.has(requester)),
  ];
}
