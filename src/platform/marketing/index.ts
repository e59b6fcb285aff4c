import type { Marketing } from './types';

export const marketing = {} as Marketing;
