import type { Playlist } from '@/core/records/playlistRecords';

/** The album that every account starts with, and the natural home of what friends send. */
const FIRST_PLAYLIST = 'My Playlist';

/**
 * The user's own unshared albums, newest first, and the one that counts as chosen. Whoever has not chosen yet
 * (-1) starts with the first album of the account.
 */
export function receivingPlaylists(playlists: Playlist[], chosenId: number) {
  const own = playlists
    .filter(({ type, sharing }) => type === 'normal' && !sharing)
    .sort((a, b) => b.id - a.id);
  const first = own.findLast(({ name }) => name === FIRST_PLAYLIST);
  const offered = first ? [first, ...own.filter(playlist => playlist !== first)] : own;
  const chosen = offered.find(({ id }) => id === chosenId) ?? (chosenId === -1 ? first : undefined);
  return { offered, chosenId: chosen?.id };
}
