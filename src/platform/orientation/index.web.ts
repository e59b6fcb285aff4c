import type { Orientation } from './types';

export const orientation = {} as Orientation;
