/*
 * Accepts values and drops them, so that callers need not ask for the platform.
 */
import type { AppGroupPrefs } from './types';

export const appGroupPrefs: AppGroupPrefs = {
  set: () => undefined,
};
