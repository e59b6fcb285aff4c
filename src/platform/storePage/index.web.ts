/*
 * Gives the browser an object without members under the `StorePage` type.
 */
import type { StorePage } from './types';

export const storePage = {} as StorePage;
