import type { HardwareBack } from './types';

const listeners: (() => boolean)[] = [];

function press(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  if ([...listeners].reverse().some(listener => listener())) event.preventDefault();
}

/** The Escape key stands for the back key of an Android phone. */
export const hardwareBack: HardwareBack = {
  subscribe(listener) {
    if (listeners.length === 0) addEventListener('keydown', press);
    listeners.push(listener);
    return () => {
      const index = listeners.lastIndexOf(listener);
      if (index >= 0) listeners.splice(index, 1);
      if (listeners.length === 0) removeEventListener('keydown', press);
    };
  },
};
