import type { Playlist } from '@/core/records/playlistRecords';
import { analytics } from '@/platform/analytics';

/** Counts on how many frames the photos will be seen, and whose albums they are. */
export function logDestinations(playlists: Playlist[], friendCount: number) {
  const frameCount = playlists.reduce((sum, { frames = [] }) => sum + frames.length, 0);
  const average = playlists.length > 0 ? frameCount / playlists.length : 0;
  const guestCount = playlists.filter(({ sharing }) => sharing?.is_owner === false).length;
  const one = playlists.length === 1;
  const many = playlists.length > 1;
  const any = one || many;

  const firstOf: [name: string, holds: boolean][] = [
    ['plus_one_assigned_playlist_one_frame', one && average === 1],
    ['plus_one_assigned_playlist_many_frame', one && average > 1],
    ['plus_many_assigned_playlist_one_frame', many && average === 1],
    ['plus_many_assigned_playlist_many_frame', many && average > 1],
    ['plus_unassigned_playlist', any && average === 0],
    ['plus_single_friend', friendCount === 1],
    ['plus_multi_friends', friendCount > 1],
  ];
  const everyOf: [name: string, holds: boolean][] = [
    ['plus_assigned_shared_playlists', frameCount > 0 && guestCount > 0],
    ['plus_assigned_unassigned_playlists', average > 0 && average < 1],
    ['plus_single_shared_playlist', guestCount === 1 && one],
    ['plus_multi_shared_playlist', guestCount > 1],
    ['plus_playlists_friends', any && friendCount > 0],
  ];
  const first = firstOf.find(([, holds]) => holds);
  for (const [name] of [...(first ? [first] : []), ...everyOf.filter(([, holds]) => holds)]) {
    analytics.logEvent(name);
  }
}
