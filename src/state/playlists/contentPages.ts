import type { PlaylistContentPage, PlaylistSlide } from '@/core/records/playlistRecords';
import { isLasting } from '@/core/signedAddress';
import { keepUnchanged, keepUnchangedList, withChange } from '../keepUnchanged';
import type { PlaylistsState } from './playlistsState';

const settled = { loading: false, error: '' };
/** URLs are looked at in such steps; those between are as old as their neighbours. */
const STEP = 48;

interface FetchedPage {
  playlistId: number;
  playlist?: PlaylistContentPage;
  startOffset?: number;
  isNews?: boolean;
}

const idOf = ({ uniqueHtmlId }: PlaylistSlide) => uniqueHtmlId;
const countOf = ({ pictureCount, picture_count }: PlaylistContentPage) => pictureCount ?? picture_count ?? 0;

function without(slides: PlaylistSlide[], others: PlaylistSlide[]) {
  const ids = new Set(others.map(idOf));
  return slides.some(slide => ids.has(idOf(slide))) ? slides.filter(slide => !ids.has(idOf(slide))) : slides;
}

/**
 * Lays a page over the items that were held in its place. What follows them stays; a page that does not reach them
 * pushes them back, as others may lie between.
 */
function layOver(held: PlaylistSlide[], page: PlaylistContentPage) {
  const { slides = [], offset = 0, hasNext } = page;
  const last = slides.at(-1);
  const reach = last ? held.findIndex(slide => idOf(slide) === idOf(last)) + 1 : 0;
  const room = hasNext ? Math.max(0, countOf(page) - offset) : 0;
  return {
    reach,
    laid: keepUnchangedList(held.slice(0, reach), slides, idOf),
    behind: without(held.slice(reach), slides).slice(0, room),
  };
}

/** How many of the items can be shown for a while yet. */
function countLasting(slides: PlaylistSlide[], fetched: PlaylistSlide | undefined) {
  for (let index = 0; index < slides.length; index += STEP) {
    if (!isLasting(slides[index]?.thumbnailUrl, fetched?.thumbnailUrl)) return index;
  }
  return slides.length;
}

/**
 * The list read anew from its start. What was held behind the page stays, and is read again when somebody comes near
 * it. After news it goes on counting as read, or whoever is in the middle of the list would have all of it read again.
 */
function startOver(
  held: PlaylistContentPage,
  page: PlaylistContentPage,
  isNews: boolean,
): PlaylistContentPage {
  const { slides: known = [], offset: oldOffset = 0, outdated = 0 } = held;
  const isSameOrder = !held.sortOrder || held.sortOrder === page.sortOrder;
  const { reach, laid, behind } = layOver(isSameOrder ? known : [], page);
  const started = { ...page, slides: laid.concat(behind), outdated: behind.length };

  const read = Math.min(behind.length, known.length - outdated - reach);
  const offset = (page.offset ?? 0) + read;
  const isAllElseTheSame = countOf(page) - offset === countOf(held) - oldOffset;
  if (!isNews || reach === 0 || read <= 0 || !isAllElseTheSame) return started;
  const lasting = countLasting(behind.slice(0, read), page.slides?.[0]);
  return {
    ...started,
    outdated: behind.length - lasting,
    offset: offset - read + lasting,
    hasNext: lasting < read || held.hasNext,
  };
}

/** The page that continues the list. */
function goOn(held: PlaylistContentPage, page: PlaylistContentPage): PlaylistContentPage {
  const { slides: known = [], offset = 0, outdated = 0 } = held;
  const missing = countOf(held) - countOf(page);
  // What has gone from the part that was read has moved the others up: they are before this page.
  if (missing > 0 && countOf(page) > 0) {
    return { ...held, pictureCount: countOf(page), offset: Math.max(0, offset - missing), hasNext: true };
  }
  const read = known.length - outdated;
  const { laid, behind } = layOver(known.slice(read), page);
  const slides = without(known.slice(0, read), laid).concat(laid, behind);
  return { ...page, slides, outdated: behind.length };
}

/**
 * The first page renews the list and the continuation extends it. Any other page answers a request from before a
 * refresh: its items and its place in the paging are dropped, or the next request would skip a stretch.
 */
function joinPage(held: PlaylistContentPage, page: PlaylistContentPage, startOffset = 0, isNews = false) {
  if (startOffset === 0) return startOver(held, page, isNews);
  if (startOffset === held.offset) return goOn(held, page);
  return { ...page, ...held, slides: held.slides ?? [], offset: held.offset, hasNext: held.hasNext };
}

export function mergePage(
  state: PlaylistsState,
  { playlistId, playlist: page = {}, startOffset, isNews }: FetchedPage,
): PlaylistsState {
  const held = state.playlistContent[playlistId] ?? {};
  const joined = { ...held, ...joinPage(held, page, startOffset, isNews), meta: settled };
  return withChange(state, {
    playlistContent: withChange(state.playlistContent, { [playlistId]: keepUnchanged(held, joined) }),
    playlistContentCount: withChange(state.playlistContentCount, { [playlistId]: countOf(page) }),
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
  const { slides: known = [], offset = 0, outdated = 0 } = held;
  const gone = new Set(itemIds);
  const isThere = (slide: PlaylistSlide) => !gone.has(idOf(slide));
  const slides = known.filter(isThere);
  const removed = known.length - slides.length;
  const stillOutdated = known.slice(known.length - outdated).filter(isThere).length;
  const count = Math.max(0, countOf(held) - removed);
  const page = {
    ...held,
    slides,
    outdated: stillOutdated,
    offset: Math.max(0, offset - removed + outdated - stillOutdated),
    ...(removed > 0 && { pictureCount: count, count }),
    meta: settled,
  };
  const heldCount = state.playlistContentCount[playlistId] ?? 0;
  return {
    ...state,
    playlistContent: { ...state.playlistContent, [playlistId]: page },
    playlistContentCount: { ...state.playlistContentCount, [playlistId]: Math.max(0, heldCount - removed) },
  };
}
