import { useCallback, useEffect, useRef } from 'react';
import { useLatest } from '@/kit/useLatest';

/** Runs the task a while after the last call of a burst, with that call's values, unless the caller has gone. */
export function useLastPress<Values extends unknown[]>(task: (...values: Values) => void, waitMs: number) {
  const latest = useLatest(task);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(
    (...values: Values) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(...values), waitMs);
    },
    [waitMs],
  );
}
