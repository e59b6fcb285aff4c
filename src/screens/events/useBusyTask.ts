import { useState } from 'react';
import { useIsOpen } from '@/components/useIsOpen';
import { useToast } from '@/state/notifications/toastHooks';

/**
 * Runs one task at a time and says when it fails. What the task resolves with, a step of navigation, is taken only
 * while the screen is still open.
 */
export function useBusyTask(task: () => Promise<() => void>) {
  const toast = useToast();
  const [isBusy, setIsBusy] = useState(false);
  const isOpen = useIsOpen();

  function start() {
    if (isBusy) return;
    setIsBusy(true);
    task()
      .then(goOn => isOpen.current && goOn(), toast.fail)
      .finally(() => setIsBusy(false));
  }
  return [isBusy, start] as const;
}
