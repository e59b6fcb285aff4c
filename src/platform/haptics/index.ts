import type { Haptics } from './types';

export const haptics = {} as Haptics;
