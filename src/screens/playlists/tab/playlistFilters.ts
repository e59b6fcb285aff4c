import { createContext } from 'react';
import {
  DROPBOX,
  EMAIL_PLAYLIST,
  FAVORITE,
  GOOGLE_PHOTOS,
  NORMAL,
  UNSHARED,
} from '@/core/playlists/playlistConstants';
import type { Playlist, PlaylistInvitation } from '@/core/records/playlistRecords';

/** The chips of the Photos tab and its pages, in their order. */
export const playlistFilters = ['all', 'standard', 'dynamic', 'shared', 'event', 'legacy'] as const;
export type PlaylistTag = (typeof playlistFilters)[number];

/** A playlist or an invitation to one. */
export type PlaylistEntry = Partial<Playlist & PlaylistInvitation>;

const standardKinds: (string | undefined)[] = [NORMAL, GOOGLE_PHOTOS, DROPBOX, FAVORITE, EMAIL_PLAYLIST];

/** Whether an entry belongs to a tag; an entry may belong to several. */
export const filterMethod: Record<
  Exclude<PlaylistTag, 'all'>,
  (entry: PlaylistEntry | undefined) => boolean
> = {
  standard: entry => standardKinds.includes(entry?.type) && !entry?.sharing,
  dynamic: entry => entry?.type === GOOGLE_PHOTOS || entry?.type === DROPBOX,
  shared: entry => !!entry?.memberId || entry?.type === UNSHARED || !!entry?.sharing,
  event: entry => entry?.type === NORMAL && !!entry.eventHostId,
  // Older albums are not playlists.
  legacy: () => false,
};

const sortingOrder = ['shared', 'dynamic', 'event', 'standard'] as const;

export type PlaylistPages = Record<Exclude<PlaylistTag, 'legacy'>, readonly number[]>;

/** Puts each entry on one page beside the page of all; the first tag that takes it wins. */
export function sortIntoPages(
  ids: readonly number[],
  entryOf: (id: number) => PlaylistEntry | undefined,
): PlaylistPages {
  const pages: Record<(typeof sortingOrder)[number], number[]> = {
    standard: [],
    dynamic: [],
    shared: [],
    event: [],
  };
  for (const id of ids) {
    const entry = entryOf(id);
    const tag = sortingOrder.find(name => filterMethod[name](entry));
    if (tag) pages[tag].push(id);
  }
  return { ...pages, all: ids };
}

export interface PlaylistFilterValue {
  filter: PlaylistTag;
  setFilter: (tag: PlaylistTag) => void;
}

/** Which page of the Photos tab is open; the tab holds the switch. */
export const PlaylistFilter = createContext<PlaylistFilterValue>({ filter: 'all', setFilter: () => {} });
