import { useEffect, useRef, useState } from 'react';
import { useShowFailure } from './useShowFailure';

/**
 * Runs one task at a time and says when it fails. What the task resolves with, a step of navigation, is taken only
 * while the screen is still open.
 */
export function useBusyTask(task: () => Promise<() => void>) {
  const showFailure = useShowFailure();
  const [isBusy, setIsBusy] = useState(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  function start() {
    if (isBusy) return;
    setIsBusy(true);
    task()
      .then(goOn => isOpen.current && goOn(), showFailure)
      .finally(() => setIsBusy(false));
  }
  return [isBusy, start] as const;
}
