import { desk } from '@/platform/desk';
import type { MemoryWarnings } from './types';

export const memoryWarnings: MemoryWarnings = {
  subscribe: listener => desk.on('memoryWarning', () => listener()),
};
