import { ALL_PLAYLISTS } from '@/core/frames/frameConstants';
import type { Playlist } from '@/core/records/playlistRecords';

export type SectionKey = 'frame' | 'playlist';
export type Sections = Record<SectionKey, number[]>;

/** By playlist: where its switch stood when the user last touched it during this visit, and how they left it. */
export type SwitchLog = Readonly<Partial<Record<number, { section: SectionKey; value: boolean }>>>;

interface Inventory {
  framePlaylistIds: readonly number[];
  /** The user's playlists, shared ones included, in the service's order. */
  playlistIds: readonly number[];
  playlists: Partial<Record<number, Playlist>>;
  isFrameOwner: boolean;
}

export const isOwnPlaylist = (playlist: Playlist | undefined) =>
  !playlist?.sharing || !!playlist.sharing.is_owner;

/** A row that was switched stays in its section until the next visit, so that it never jumps from under the finger. */
export function assignSections(inventory: Inventory, log: SwitchLog): Sections {
  const { framePlaylistIds, playlistIds, playlists, isFrameOwner } = inventory;
  const sections: Sections = { frame: framePlaylistIds.filter(id => !playlists[id]), playlist: [] };
  for (const id of playlistIds) {
    const switchedIn = log[id]?.section;
    if (switchedIn) sections[switchedIn].push(id);
    else if (framePlaylistIds.includes(id)) sections.frame.push(id);
    else if (isFrameOwner || isOwnPlaylist(playlists[id])) sections.playlist.push(id);
  }
  return sections;
}

/** What the frame shall play with the switches as they stand: its only playlist, all of several, or nothing. */
export function playlistToPlay(sections: Sections, log: SwitchLog): number | undefined {
  const assigned = [
    ...sections.frame.filter(id => log[id]?.value ?? true),
    ...sections.playlist.filter(id => log[id]?.value),
  ];
  return assigned.length > 1 ? ALL_PLAYLISTS : assigned[0];
}

/** The same for one playlist that comes or goes: a frame is told only when that leaves it with a single one. */
export function onlyPlaylistAfter(before: readonly number[], playlistId: number, isAdded: boolean) {
  if (isAdded) return before.length === 0 ? playlistId : undefined;
  return before.length === 2 ? before.find(id => id !== playlistId) : undefined;
}
