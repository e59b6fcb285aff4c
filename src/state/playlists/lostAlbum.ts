import { NORMAL } from '@/core/playlists/playlistConstants';
import type { Playlist } from '@/core/records/playlistRecords';
import type { RootState } from '../rootState';

/**
 * The service can make an album whose response never arrives. Such an album belongs to whoever tries again under its
 * name: it is the user's own, and nobody has put anything into it.
 */
export const findLostAlbum = ({ playlists: { lostName } }: RootState, found: readonly Playlist[]) =>
  found.find(
    ({ name, type = NORMAL, sharing, picture_count = 0 }) =>
      name === lostName && !sharing && (type !== NORMAL || picture_count === 0),
  );

export function selectIsNameTaken(state: RootState, wanted: string) {
  const { playlists } = state.playlists;
  const lost = findLostAlbum(state, playlists);
  return playlists.some(({ id, name }) => name.toLowerCase() === wanted.toLowerCase() && id !== lost?.id);
}
