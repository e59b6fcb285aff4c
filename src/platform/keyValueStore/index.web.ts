import type { KeyValueStore } from './types';

// localStorage throws where the browser forbids it; the promise then rejects as a phone's store would.
export const keyValueStore: KeyValueStore = {
  getItem: async key => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async key => localStorage.removeItem(key),
};
