import type { MemoryWarnings } from './types';

export const memoryWarnings = {} as MemoryWarnings;
