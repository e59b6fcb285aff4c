const COLUMNS = 3;
const PAGE = 48;

/** A page ends on a full row, wherever it begins. */
export const getPageSize = (offset = 0) => PAGE - (offset % COLUMNS);
