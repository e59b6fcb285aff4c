/*
 * Checks which people of one fixed frame count as viewers of an album, with the album's members
 * and the user varying by table row.
 */
import type { SharedPlaylistMembers } from '@/state/members/sharedPlaylistsSlice';
import { mapMemberContributors, mapMemberInvites } from '@/state/sliceHelpers';
import { frameViewers } from './frameViewers';

/**
 * Mia is a plain member and Ivo only invited, though as an admin; neither may turn up in a result.
 */
const frame = {
  owner: { username: 'olga', userProfileId: 1 },
  ...mapMemberContributors([
    { username: 'adam', contributorId: 2, role: 'admin' as const },
    { username: 'mia', contributorId: 3, role: 'member' as const },
  ]),
  ...mapMemberInvites([{ username: 'ivo', role: 'admin' as const }]),
};

// User 3 is Mia, who is no viewer anyway, so nothing drops out on her account; user 1 is Olga, the
// frame's owner.
test.each<[string, number, SharedPlaylistMembers, string[]]>([
  ['the owner and the admins', 3, {}, ['olga', 'adam']],
  ['never the user', 1, {}, ['adam']],
  ['nobody who is a member of the album', 3, mapMemberContributors([{ username: 'olga' }]), ['adam']],
  [
    'nobody who is invited to it',
    3,
    mapMemberInvites([{ email: 'a@b.example', username: 'adam' }]),
    ['olga'],
  ],
])('an album on a frame is also seen by %s', (_name, userProfileId, playlist, expected) => {
  expect(frameViewers(frame, playlist, userProfileId).map(({ username }) => username)).toEqual(expected);
});
