import { isBrowser } from '@/platform/os';

/**
 * The properties of a button that may be the chosen one of its row. Phones have one word for that, "selected", which
 * browsers allow on tabs and options only.
 */
export const chosenButton = (isChosen: boolean | undefined, inBrowser: 'aria-current' | 'aria-pressed') =>
  isBrowser ? { [inBrowser]: isChosen } : { 'aria-selected': isChosen };
