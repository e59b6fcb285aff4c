import type { Updates } from './types';

export const updates = {} as Updates;
