/*
 * Collects the people to show beside a playlist. An ordinary playlist answers from its own
 * sharing, while favourites gather contributors and owners from all the playlists given.
 */
import { FAVORITE, type PlaylistKind } from '@/core/playlists/playlistConstants';
import type { Member, Person } from '@/core/records/personRecords';
import type { Playlist } from '@/core/records/playlistRecords';

export interface AvatarList {
  contributors: Member[];
  owner: Person | undefined;
}

const firstOfEach = (people: Member[], key: 'contributorId' | 'userProfileId') => {
  const known = new Set<number | undefined>();
  // `add` returns the set, which is truthy, so the first person with a key is marked and kept in
  // one step. People without the key share undefined, and only the first of them stays.
  return people.filter(person => !known.has(person[key]) && known.add(person[key]));
};

/** Who may have added the items of a playlist; favourites come from everybody who shares with the user. */
export function getFavoritesAvatarList(
  kind: PlaylistKind | undefined,
  playlist: Pick<Playlist, 'sharing'>,
  playlists: Playlist[],
  userProfileId: number | undefined,
): AvatarList {
  if (kind !== FAVORITE) {
    return { contributors: playlist.sharing?.contributors ?? [], owner: playlist.sharing?.owner };
  }
  // Owners get their profile id as `contributorId` below, so that they fit into one list with the
  // contributors.
  const owners = playlists.flatMap(({ sharing }) => (sharing?.owner ? [sharing.owner] : []));
  const contributors = playlists.flatMap(({ sharing }) => sharing?.contributors ?? []);
  return {
    contributors: [
      ...firstOfEach(contributors, 'contributorId'),
      ...firstOfEach(
        owners.map(owner => ({ ...owner, contributorId: owner.userProfileId })),
        'userProfileId',
      ),
    ],
    owner: owners.find(owner => owner.userProfileId === userProfileId),
  };
}
