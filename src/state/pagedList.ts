import { isLasting } from '@/core/signedUrl';
import { keepUnchangedList } from './keepUnchanged';

/** A list at the service, as far as its pages have come; a page is one, too. */
export interface PagedList<Item> {
  items: Item[];
  /** Where the next page begins. */
  offset: number;
  hasNext: boolean;
  /** So many items at the end are from an earlier reading; they are read again when somebody comes near them. */
  outdated: number;
  /** At the service; 0 when that is not known. */
  count: number;
}

interface ItemFields<Item> {
  idOf: (item: Item) => unknown;
  urlOf: (item: Item) => string | undefined;
}

/** URLs are looked at in such steps; those between are as old as their neighbours. */
const STEP = 48;

/** The two ways in which a page joins a list. Neither loses what somebody may be looking at. */
export function pageJoiner<Item>({ idOf, urlOf }: ItemFields<Item>) {
  function without(items: Item[], others: Item[]) {
    const ids = new Set(others.map(idOf));
    return items.some(item => ids.has(idOf(item))) ? items.filter(item => !ids.has(idOf(item))) : items;
  }

  /**
   * Lays a page over the items that were held in its place. What follows them stays; a page that does not reach them
   * pushes them back, as others may lie between.
   */
  function layOver(held: Item[], { items, offset, hasNext, count }: PagedList<Item>) {
    const last = items.at(-1);
    const reach = last ? held.findIndex(item => idOf(item) === idOf(last)) + 1 : 0;
    const room = hasNext ? Math.max(0, count - offset) : 0;
    return {
      reach,
      laid: keepUnchangedList(held.slice(0, reach), items, idOf),
      behind: without(held.slice(reach), items).slice(0, room),
    };
  }

  /** How many of the items can be shown for a while yet. */
  function countLasting(items: Item[], fetched: Item | undefined) {
    for (let index = 0; index < items.length; index += STEP) {
      const item = items[index];
      if (item && fetched && !isLasting(urlOf(item), urlOf(fetched))) return index;
    }
    return items.length;
  }

  return {
    /**
     * The list read anew from its start. What was held behind the page is read again when somebody comes near it.
     * After news it goes on counting as read, or whoever is in the middle of the list would have all of it read again.
     */
    startOver(held: PagedList<Item>, page: PagedList<Item>, isNews = false): PagedList<Item> {
      const { reach, laid, behind } = layOver(held.items, page);
      const started = { ...page, items: laid.concat(behind), outdated: behind.length };
      const read = Math.min(behind.length, held.items.length - held.outdated - reach);
      const offset = page.offset + read;
      const isAllElseTheSame = page.count - offset === held.count - held.offset;
      if (!isNews || reach === 0 || read <= 0 || !isAllElseTheSame) return started;
      const lasting = countLasting(behind.slice(0, read), page.items[0]);
      return {
        ...started,
        outdated: behind.length - lasting,
        offset: offset - read + lasting,
        hasNext: lasting < read || held.hasNext,
      };
    },

    /** The page that continues the list. */
    goOn(held: PagedList<Item>, page: PagedList<Item>): PagedList<Item> {
      const missing = held.count - page.count;
      // What has gone from the part that was read has moved the others up: they are before this page.
      if (missing > 0 && page.count > 0) {
        return { ...held, count: page.count, offset: Math.max(0, held.offset - missing), hasNext: true };
      }
      const end = held.items.length - held.outdated;
      const read = held.items.slice(0, end);
      const { laid, behind } = layOver(held.items.slice(end), page);
      return { ...page, items: read.concat(without(laid, read), behind), outdated: behind.length };
    },

    remove(held: PagedList<Item>, isGone: (item: Item) => boolean): PagedList<Item> {
      const items = held.items.filter(item => !isGone(item));
      const outdated = held.items
        .slice(held.items.length - held.outdated)
        .filter(item => !isGone(item)).length;
      const removed = held.items.length - items.length;
      const removedFromRead = removed - (held.outdated - outdated);
      return {
        ...held,
        items,
        outdated,
        offset: Math.max(0, held.offset - removedFromRead),
        count: Math.max(0, held.count - removed),
      };
    },
  };
}
