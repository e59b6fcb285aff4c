import type { Push } from './types';

export const push = {} as Push;
