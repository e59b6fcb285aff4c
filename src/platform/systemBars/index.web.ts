import type { SystemBars } from './types';

export const systemBars = {} as SystemBars;
