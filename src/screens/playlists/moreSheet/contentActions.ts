import { EMAIL_PLAYLIST, FAVORITE, NORMAL } from '@/core/playlists/playlistConstants';
import { getPlaylistFeatures } from '@/core/playlists/playlistFeatures';
import type { Playlist } from '@/core/records/playlistRecords';

export type ContentAction =
  'share' | 'senders' | 'sort' | 'assign' | 'cast' | 'rename' | 'removePhotos' | 'leave' | 'delete';

interface Surroundings {
  /** Of the playlist's items. */
  count: number;
  hasFrames: boolean;
  isCastEnabled: boolean;
  /** The playlist belongs to a gift of the user. */
  isOwnGift: boolean;
}

/** What the user may do with an open playlist, in the order of the sheet. */
export function contentActions(playlist: Partial<Playlist>, surroundings: Surroundings): ContentAction[] {
  const { count, hasFrames, isCastEnabled, isOwnGift } = surroundings;
  const { type, sharing } = playlist;
  const features = getPlaylistFeatures(playlist);
  const isOwner = !sharing || sharing.is_owner === true;
  // These two belong to the account.
  const isLasting = type === EMAIL_PLAYLIST || type === FAVORITE;
  const offered: [ContentAction, boolean][] = [
    ['share', type === NORMAL],
    ['senders', type === EMAIL_PLAYLIST],
    ['sort', features.sort && count > 1],
    ['assign', hasFrames],
    ['cast', isCastEnabled],
    ['rename', features.rename && !isLasting && isOwner],
    ['removePhotos', features.removeContent && count > 0],
    ['leave', type === NORMAL && !isOwner && !isOwnGift],
    ['delete', !isLasting && isOwner],
  ];
  return offered.flatMap(([action, isOffered]) => (isOffered ? action : []));
}
