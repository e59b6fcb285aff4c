import type { StateStorage } from './types';

export const stateStorage = {} as StateStorage;
