import type { Location } from './types';

export const location = {} as Location;
