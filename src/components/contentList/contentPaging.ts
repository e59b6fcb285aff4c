const COLUMNS = 3;
const PAGE = 48;

/** A page ends on a full row, wherever it begins. */
export const getPageSize = (offset = 0) => PAGE - (offset % COLUMNS);

/**
 * The request that continues a list. When the list does not hold what came before `offset`, something has changed
 * meanwhile: it is read anew and one page longer, or a stretch would be missing.
 */
export function nextPage(offset: number, held: number) {
  return held === offset
    ? { offset, size: getPageSize(offset) }
    : { offset: 0, size: held + getPageSize(held) };
}
