import { DEFAULT_PLAYLIST } from '@/core/commonConstants';
import type { Playlist } from '@/core/records/playlistRecords';

const ownAlbums = (playlists: Playlist[]) =>
  playlists.filter(({ type, sharing }) => type === 'normal' && !sharing);

const naturalHome = (own: Playlist[]) => own.findLast(({ name }) => name === DEFAULT_PLAYLIST) ?? own[0];

/** The album proposed for the photos of somebody who is about to be asked. */
export function playlistForRequest(playlists: Playlist[], chosenId = -1): Playlist | undefined {
  const own = ownAlbums(playlists);
  return chosenId > 0 ? (own.find(({ id }) => id === chosenId) ?? own[0]) : naturalHome(own);
}

/** The album that receives a friend's photos, even if it was shared since; without one, the one proposed. */
export const playlistForFriend = (playlists: Playlist[], playlistId = -1): Playlist | undefined =>
  playlists.find(({ id }) => id === Number(playlistId)) ?? naturalHome(ownAlbums(playlists));
