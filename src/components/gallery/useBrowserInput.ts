import type { BrowserInput } from './browserInput';

/** Fingers are all that a phone has. */
export function useBrowserInput(_input: BrowserInput) {}
