import type { AppGroupPrefs } from './types';

export const appGroupPrefs = {} as AppGroupPrefs;
