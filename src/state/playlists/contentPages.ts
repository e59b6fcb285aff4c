/*
 * Folds pages of a playlist's content into the state, so that a list can be refreshed, continued
 * or cut while it is on the screen. Records are turned into the joiner's paged list by `listOf`
 * and back by `withList`, and the joiner decides which slides stay and where reading goes on.
 * `mergePage` and `restoreContents` both go through `joinPage`, which tells a first page from a
 * continuation by its start offset; `replacePage` passes the joiner by.
 */
import type { PlaylistContentPage, PlaylistSlide } from '@/core/records/playlistRecords';
import { keepUnchanged, withChange } from '../keepUnchanged';
import { type PagedList, pageJoiner } from '../pagedList';
import type { PlaylistsState } from './playlistsState';

const settled = { loading: false, error: '' };

interface FetchedPage {
  playlistId: number;
  playlist?: PlaylistContentPage;
  startOffset?: number;
  isNews?: boolean;
}

const joiner = pageJoiner<PlaylistSlide>({
  idOf: ({ uniqueHtmlId }) => uniqueHtmlId,
  urlOf: ({ thumbnailUrl }) => thumbnailUrl,
});

/**
 * The count comes under two spellings; `pictureCount` wins, and a page with neither counts as 0.
 */
const countOf = ({ pictureCount, picture_count }: PlaylistContentPage) => pictureCount ?? picture_count ?? 0;

const listOf = (page: PlaylistContentPage): PagedList<PlaylistSlide> => ({
  items: page.slides ?? [],
  offset: page.offset ?? 0,
  hasNext: !!page.hasNext,
  outdated: page.outdated ?? 0,
  count: countOf(page),
});

/**
 * Lays a joined list over the page's other fields. The count is written only where it differs from
 * the page's own: a page that says 200 with a list of 198 gets 198.
 */
const withList = (
  page: PlaylistContentPage,
  { items, count, ...place }: PagedList<PlaylistSlide>,
): PlaylistContentPage => ({
  ...page,
  ...place,
  slides: items,
  ...(count !== countOf(page) && { pictureCount: count, count }),
});

/**
 * The first page renews the list and the continuation extends it. Any other page answers a request from before a
 * refresh: its items and its place in the paging are dropped, or the next request would skip a stretch.
 */
function joinPage(held: PlaylistContentPage, page: PlaylistContentPage, startOffset = 0, isNews = false) {
  if (startOffset === 0) {
    // Slides held in another order cannot be joined with this page, so the list then starts from
    // nothing. A held page that names no order counts as having the same one.
    const isSameOrder = !held.sortOrder || held.sortOrder === page.sortOrder;
    const known = listOf(isSameOrder ? held : {});
    return withList(page, joiner.startOver(known, listOf(page), isNews));
  }
  // Only the page that starts where the held list ends may extend it: with 96 read, that is the
  // one asked for at 96.
  if (startOffset === held.offset) return withList(page, joiner.goOn(listOf(held), listOf(page)));
  // The held fields win, and the late page only fills in what they lack. Slides, offset and
  // `hasNext` are named once more so that the page's values do not slip in where the held ones are
  // absent.
  return { ...page, ...held, slides: held.slides ?? [], offset: held.offset, hasNext: held.hasNext };
}

export function mergePage(
  state: PlaylistsState,
  { playlistId, playlist: page = {}, startOffset, isNews }: FetchedPage,
): PlaylistsState {
  const held = state.playlistContent[playlistId] ?? {};
  // The order of the spreads matters: joined fields replace held ones, and `meta` comes last to
  // end the loading and clear the error.
  const joined = { ...held, ...joinPage(held, page, startOffset, isNews), meta: settled };
  return withChange(state, {
    playlistContent: withChange(state.playlistContent, { [playlistId]: keepUnchanged(held, joined) }),
    playlistContentCount: withChange(state.playlistContentCount, { [playlistId]: countOf(page) }),
  });
}

/** What has been read since the start goes over what comes back from the last visit. */
export function restoreContents(
  state: PlaylistsState,
  stored: Readonly<Record<string, PlaylistContentPage>>,
): PlaylistsState {
  const pages = Object.entries(stored).map(([id, page]) => {
    const read = state.playlistContent[Number(id)];
    // The stored page takes the part of the held list and the one read since that of a first page,
    // as the start offset defaults to 0.
    return [id, read ? joinPage(page, read) : page] as const;
  });
  return withChange(state, {
    playlistContent: withChange(state.playlistContent, Object.fromEntries(pages)),
  });
}

/** After a new order the items, the count and the first cover all come from the page read again. */
export function replacePage(
  state: PlaylistsState,
  { playlistId, playlist: page }: { playlistId: number; playlist: PlaylistContentPage },
): PlaylistsState {
  // An empty page puts a cover without URL in first place; the thumbnails behind it stay as they
  // are.
  const first = page.slides?.[0];
  const cover = { url: first?.thumbnailUrl, orientation: first?.orientation, rotation: first?.rotation };
  return {
    ...state,
    playlistContent: {
      ...state.playlistContent,
      [playlistId]: { ...state.playlistContent[playlistId], ...page, outdated: 0 },
    },
    playlistContentCount: { ...state.playlistContentCount, [playlistId]: page.pictureCount ?? 0 },
    playlistThumbnail: {
      ...state.playlistThumbnail,
      [playlistId]: [cover, ...(state.playlistThumbnail[playlistId] ?? []).slice(1)],
    },
  };
}

/** What was removed is gone at once. */
export function removeSlides(
  state: PlaylistsState,
  playlistId: number,
  itemIds: string[] = [],
): PlaylistsState {
  const held = state.playlistContent[playlistId] ?? {};
  const gone = new Set(itemIds);
  // The joiner also moves the place in the paging: with 96 slides read and two of them removed,
  // reading goes on at 94.
  const list = joiner.remove(listOf(held), ({ uniqueHtmlId }) => gone.has(uniqueHtmlId));
  // Counts the slides that really left the list, so an id that is not held, or is named twice,
  // does not lower the count further.
  const removed = (held.slides?.length ?? 0) - list.items.length;
  const count = Math.max(0, (state.playlistContentCount[playlistId] ?? 0) - removed);
  return {
    ...state,
    playlistContent: { ...state.playlistContent, [playlistId]: { ...withList(held, list), meta: settled } },
    playlistContentCount: { ...state.playlistContentCount, [playlistId]: count },
  };
}
