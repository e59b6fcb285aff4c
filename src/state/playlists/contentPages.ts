import type { PlaylistContentPage } from '@/core/records/playlistRecords';
import { keepUnchanged, keepUnchangedList, withChange } from '../keepUnchanged';
import type { PlaylistsState } from './playlistsState';

const settled = { loading: false, error: '' };

interface FetchedPage {
  playlistId: number;
  playlist?: PlaylistContentPage;
  startOffset?: number;
}

/**
 * The first page replaces what is held and the continuation extends it. Any other page answers a request from
 * before a refresh: its items and its place in the paging are dropped, or the next request would skip a stretch.
 */
export function mergePage(
  state: PlaylistsState,
  { playlistId, playlist: page = {}, startOffset }: FetchedPage,
): PlaylistsState {
  const held = state.playlistContent[playlistId] ?? {};
  const { slides = [] } = page;
  const merged = { ...held, ...page, meta: settled };
  if (!startOffset) merged.slides = keepUnchangedList(held.slides, slides, slide => slide.uniqueHtmlId);
  else if (startOffset === held.offset) merged.slides = [...(held.slides ?? []), ...slides];
  else Object.assign(merged, { slides: held.slides ?? [], offset: held.offset, hasNext: held.hasNext });
  const count = page.pictureCount ?? page.picture_count ?? 0;
  return withChange(state, {
    playlistContent: withChange(state.playlistContent, { [playlistId]: keepUnchanged(held, merged) }),
    playlistContentCount: withChange(state.playlistContentCount, { [playlistId]: count }),
  });
}

/** After a new order the items, the count and the first cover all come from the page read again. */
export function replacePage(
  state: PlaylistsState,
  { playlistId, playlist: page }: { playlistId: number; playlist: PlaylistContentPage },
): PlaylistsState {
  const first = page.slides?.[0];
  const cover = { url: first?.thumbnailUrl, orientation: first?.orientation, rotation: first?.rotation };
  return {
    ...state,
    playlistContent: {
      ...state.playlistContent,
      [playlistId]: { ...state.playlistContent[playlistId], ...page },
    },
    playlistContentCount: { ...state.playlistContentCount, [playlistId]: page.pictureCount ?? 0 },
    playlistThumbnail: {
      ...state.playlistThumbnail,
      [playlistId]: [cover, ...(state.playlistThumbnail[playlistId] ?? []).slice(1)],
    },
  };
}

export function settlePage(state: PlaylistsState, playlistId: number): PlaylistsState {
  const held = state.playlistContent[playlistId] ?? {};
  const page = { ...held, slides: held.slides ?? [], meta: settled };
  return { ...state, playlistContent: { ...state.playlistContent, [playlistId]: page } };
}
