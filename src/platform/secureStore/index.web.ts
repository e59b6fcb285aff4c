import type { SecureStore } from './types';

export const secureStore = {} as SecureStore;
