import { UNSHARED } from '@/core/playlists/playlistConstants';
import type { PlaylistEntry } from '@/screens/playlists/tab/playlistFilters';

export type CardKind =
  | 'normal'
  | 'gift'
  | 'event'
  | 'email'
  | 'dynamic'
  | 'favourite'
  | 'invitation'
  /** The user lost access; the entry is taken out of the list. */
  | 'unshared';

const byType = new Map<string | undefined, CardKind>([
  ['normal', 'normal'],
  ['gift', 'gift'],
  ['email', 'email'],
  ['google', 'dynamic'],
  ['dropbox', 'dynamic'],
  ['favourite', 'favourite'],
  ['event', 'event'],
]);

/** The card that shows an entry of the list; an entry of an unknown kind has none. */
export function chooseCard(entry: PlaylistEntry | undefined): CardKind | undefined {
  if (!entry) return undefined;
  if (entry.type === UNSHARED) return 'unshared';
  if (entry.giftId) return 'gift';
  if (entry.eventHostId) return 'event';
  return byType.get(entry.type) ?? (entry.memberId ? 'invitation' : undefined);
}
