import { keyValueStore } from '@/platform/keyValueStore';
import type { DefaultPreferences } from './types';

const entry = (key: string) => `preferences/${key}`;

export const defaultPreferences: DefaultPreferences = {
  get: key => keyValueStore.getItem(entry(key)),
  set: (key, value) => keyValueStore.setItem(entry(key), value),
};
