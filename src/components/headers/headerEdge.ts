import { isBrowser } from '@/platform/os';

/** Phones keep a header's buttons off the edges themselves. */
export const headerEdge = isBrowser && { marginHorizontal: 16 };
