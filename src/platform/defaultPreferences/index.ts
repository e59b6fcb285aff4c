import type { DefaultPreferences } from './types';

export const defaultPreferences = {} as DefaultPreferences;
