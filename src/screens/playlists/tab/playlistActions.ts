import { UNSHARED } from '@/core/playlists/playlistConstants';
import { getPlaylistFeatures } from '@/core/playlists/playlistFeatures';
import type { Playlist } from '@/core/records/playlistRecords';
import type { GoogleSyncState } from '../cards/googleSyncState';

export type PlaylistAction = 'share' | 'reconnect' | 'assign' | 'cast' | 'rename' | 'leave' | 'delete';

interface Surroundings {
  frameCount: number;
  isCastEnabled: boolean;
  /** The playlist belongs to a gift of the user. */
  isOwnGift: boolean;
  /** Of a Google playlist. */
  syncState?: GoogleSyncState | undefined;
}

export const isPlaylistShared = ({ sharing, type }: Playlist) => !!sharing && type !== UNSHARED;

/** What the user may do with a playlist from its card, in the order of the sheet. */
export function playlistActions(playlist: Playlist, surroundings: Surroundings): PlaylistAction[] {
  const { frameCount, isCastEnabled, isOwnGift, syncState } = surroundings;
  const { type, sharing } = playlist;
  const isOwner = !sharing || sharing.is_owner === true;
  const mayLeave = isPlaylistShared(playlist) && !isOwner && !isOwnGift;
  const offered: [PlaylistAction, boolean][] = [
    ['share', type === 'normal'],
    ['reconnect', syncState === 'SYNC_ACCOUNT_DISCONNECTED'],
    ['assign', frameCount > 0],
    ['cast', isCastEnabled],
    ['rename', getPlaylistFeatures(playlist).rename && isOwner],
    ['leave', mayLeave],
    ['delete', isOwner],
  ];
  return offered.flatMap(([action, isOffered]) => (isOffered ? action : []));
}
