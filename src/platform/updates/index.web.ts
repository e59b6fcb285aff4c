import type { Updates } from './types';

/** Loading the page again brings the newest version. */
export const updates: Updates = {
  watch: () => () => undefined,
};
