import { isBrowser } from '@/platform/os';

/** The properties of a view whose parts a phone's screen reader shall say in one go, in these words. */
export const oneStop = (words: string) =>
  // A browser allows a name only to what has a role, and reads the parts.
  isBrowser ? {} : { accessible: true, accessibilityLabel: words };
