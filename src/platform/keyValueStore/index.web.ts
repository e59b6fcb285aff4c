import type { KeyValueStore } from './types';

export const keyValueStore = {} as KeyValueStore;
