import { desk } from '../desk';
import type { MemoryWarnings } from './types';

export const memoryWarnings: MemoryWarnings = {
  subscribe: listener => desk.on('memoryWarning', () => listener()),
};
