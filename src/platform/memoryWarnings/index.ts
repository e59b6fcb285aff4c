import { AppState } from 'react-native';
import type { MemoryWarnings } from './types';

export const memoryWarnings: MemoryWarnings = {
  subscribe(listener) {
    const subscription = AppState.addEventListener('memoryWarning', listener);
    return () => subscription.remove();
  },
};
