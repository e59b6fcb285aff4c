/** Phones snap by the list's own `snapToInterval`. */
export const wheelSnap: Record<'list' | 'row', object | undefined> = { list: undefined, row: undefined };
