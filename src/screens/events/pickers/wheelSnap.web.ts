/** A browser knows no `snapToInterval`. */
export const wheelSnap: Record<'list' | 'row', object | undefined> = {
  list: { scrollSnapType: 'y mandatory' },
  row: { scrollSnapAlign: 'center' },
};
