import type { Connectivity } from './types';

export const connectivity = {} as Connectivity;
