/*
 * Writes values into the storage of the app group that the configuration names.
 */
import { ExtensionStorage } from '@bacons/apple-targets';
import { config } from '@/platform/appConfig';
import type { AppGroupPrefs } from './types';

const storage = new ExtensionStorage(config.appGroupID);

export const appGroupPrefs: AppGroupPrefs = {
  set(key, value) {
    try {
      // Booleans are stored as the texts "true" and "false", so a reader has to compare texts.
      storage.set(key, typeof value === 'boolean' ? String(value) : value);
    } catch {
      // The extension then keeps its former value.
    }
  },
};
