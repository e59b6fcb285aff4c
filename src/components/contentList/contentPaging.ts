const COLUMNS = 3;
const PAGE = 48;
const MOST_PAGES = 10;

/**
 * A page ends on a full row, wherever it begins. Whoever has come far gets more at once: each answer costs the more
 * the longer the list already is.
 */
export function getPageSize(offset = 0) {
  const pages = Math.min(MOST_PAGES, Math.max(1, Math.floor(offset / PAGE)));
  return pages * PAGE - (offset % COLUMNS);
}

/**
 * The request that continues a list. When the list does not hold what came before `offset`, something has changed
 * meanwhile: it is read anew and one page longer, or a stretch would be missing.
 */
export function nextPage(offset: number, held: number) {
  return held === offset
    ? { offset, size: getPageSize(offset) }
    : { offset: 0, size: held + getPageSize(held) };
}
