import { useEffect, useEffectEvent } from 'react';
import { useIsShownFor } from '@/components/useIsShownFor';

const OPENING_MS = 300;

/** Runs the task when the screen has arrived, and again whenever `key` changes, so that it never delays the opening. */
export function useOnceOpen(task: () => void, key?: unknown) {
  const isOpen = useIsShownFor(OPENING_MS);
  const run = useEffectEvent(task);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key says when the task is due again
  useEffect(() => {
    if (isOpen) run();
  }, [isOpen, key]);
}
