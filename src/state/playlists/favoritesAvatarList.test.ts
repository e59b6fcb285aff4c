/*
 * Checks whom the avatar list names for favourites and for an ordinary playlist.
 */
import type { Playlist } from '@/core/records/playlistRecords';
import { getFavoritesAvatarList } from './favoritesAvatarList';

const shared = (owner: number, ...contributors: number[]) =>
  ({
    sharing: {
      owner: { userProfileId: owner },
      contributors: contributors.map(contributorId => ({ contributorId })),
    },
  }) as Playlist;

test('favourites name everybody once, contributors before owners', () => {
  // Contributors 5, 6, 6 shrink to 5, 6 and owners 1, 1, 2 to 1, 2; the playlist without sharing
  // adds nobody.
  const playlists = [shared(1, 5, 6), shared(1, 6), shared(2), {} as Playlist];
  const { contributors, owner } = getFavoritesAvatarList('favourite', {}, playlists, 2);
  expect(contributors.map(person => person.contributorId)).toEqual([5, 6, 1, 2]);
  expect(owner).toEqual({ userProfileId: 2 });
  // `toEqual` passes over the owner, which is there but undefined.
  expect(getFavoritesAvatarList('normal', {}, playlists, 2)).toEqual({ contributors: [] });
});
