import Storage from 'expo-sqlite/kv-store';
import type { KeyValueStore } from './types';

export const keyValueStore: KeyValueStore = {
  getItem: key => Storage.getItem(key),
  setItem: (key, value) => Storage.setItem(key, value),
  removeItem: async key => {
    await Storage.removeItem(key);
  },
};
