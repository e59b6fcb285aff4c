import { useEffect, useEffectEvent } from 'react';
import { useIsShownFor } from '@/components/useIsShownFor';

const OPENING_MS = 300;

/**
 * Runs the task when the screen has arrived, so that it never delays the opening, and again whenever `key` changes.
 * Tells whether the screen has arrived.
 */
export function useOnceOpen(task: () => void, key?: unknown): boolean {
  const isOpen = useIsShownFor(OPENING_MS);
  const run = useEffectEvent(task);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key says when the task is due again
  useEffect(() => {
    if (isOpen) run();
  }, [isOpen, key]);
  return isOpen;
}
