import type { PlaylistContentPage } from '@/core/records/playlistRecords';

export const COLUMNS = 3;
export const EMPTY_HEIGHT = 200;
/** Entries that one batch asks for, over all its playlists. */
const BUDGET = 50;

/** One playlist of the frame, and how far the screen has come with it. */
export interface FramePlaylist {
  playlistId: number;
  /** As the service reports it. */
  count: number | undefined;
  page: PlaylistContentPage | undefined;
  headerHeight: number;
  isHidden: boolean;
  /** How many entries have their place in the list; absent until a batch has reached the playlist. */
  reserved: number | undefined;
  /** The page was read by this screen and the count has not changed since. */
  isFresh: boolean;
}

export interface Section extends FramePlaylist {
  /** Items and, after them, placeholders. */
  length: number;
  top: number;
  height: number;
}

export interface PageRequest {
  playlistId: number;
  /** Absent for the service's own first page, which holds a whole small playlist. */
  range?: { offset: number; size: number };
  /** The entries that the section has from now on. */
  reserved: number;
}

const loadedOf = ({ isFresh, page }: FramePlaylist) =>
  isFresh ? (page?.slides?.length ?? 0) - (page?.outdated ?? 0) : 0;
const isComplete = ({ isFresh, page }: FramePlaylist) => isFresh && !page?.hasNext;
export const wantsMore = (playlist: FramePlaylist) => !playlist.isHidden && !isComplete(playlist);

function lengthOf(playlist: FramePlaylist) {
  const loaded = loadedOf(playlist);
  return isComplete(playlist)
    ? loaded
    : Math.max(loaded, Math.min(playlist.reserved ?? 0, playlist.count ?? 0));
}

/** The playlists up to the last one that a batch has reached, each with its place in the list. */
export function layOut(playlists: readonly FramePlaylist[], cellSize: number): Section[] {
  const end = playlists.map(({ reserved }) => reserved !== undefined).lastIndexOf(true) + 1;
  let top = 0;
  return playlists.slice(0, end).map(playlist => {
    const length = lengthOf(playlist);
    const body = playlist.count === 0 ? EMPTY_HEIGHT : Math.ceil(length / COLUMNS) * cellSize;
    const section = {
      ...playlist,
      length,
      top,
      height: playlist.headerHeight + (playlist.isHidden ? 0 : body),
    };
    top += section.height;
    return section;
  });
}

export const heightOf = (sections: readonly Section[]) =>
  sections.reduce((sum, { height }) => sum + height, 0);

/** The index of the first playlist that lacks items between the two heights of the list, if there is one. */
export function firstLacking(sections: readonly Section[], from: number, to: number, cellSize: number) {
  const index = sections.findIndex(section => {
    const { top, height, headerHeight } = section;
    const loadedTo = top + headerHeight + Math.floor(loadedOf(section) / COLUMNS) * cellSize;
    return wantsMore(section) && loadedTo <= to && top + height >= from;
  });
  if (index >= 0) return index;
  return heightOf(sections) <= to ? sections.length : undefined;
}

function requestFor(playlist: FramePlaylist, budget: number): PageRequest {
  const { playlistId, count = 0, page } = playlist;
  const loaded = loadedOf(playlist);
  const length = lengthOf(playlist);
  const reserved = length > loaded ? length : Math.max(loaded + 1, Math.min(count, loaded + budget));
  if (loaded === 0 && count <= Math.min(reserved, BUDGET)) return { playlistId, reserved: count };
  const offset = loaded > 0 ? (page?.offset ?? 0) : 0;
  return { playlistId, reserved, range: { offset, size: Math.min(BUDGET, reserved - loaded) } };
}

/** The requests of one batch, which goes through the playlists in their order until its budget is spent. */
export function planBatch(playlists: readonly FramePlaylist[]): PageRequest[] {
  const requests: PageRequest[] = [];
  let budget = BUDGET;
  for (const playlist of playlists.filter(wantsMore)) {
    const request = requestFor(playlist, budget);
    requests.push(request);
    budget -= request.range?.size ?? request.reserved;
    if (budget <= 0) break;
  }
  return requests;
}
