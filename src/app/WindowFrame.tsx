import type { ReactNode } from 'react';

/** On a phone the safe-area provider follows the window by itself. */
export function WindowFrame({ children }: { children: ReactNode }) {
  return children;
}
