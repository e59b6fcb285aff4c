import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';

/** Runs the task a while after the last call of a burst, with that call's values, unless the caller has gone. */
export function useLastPress<Values extends unknown[]>(task: (...values: Values) => void, waitMs: number) {
  const latest = useRef(task);
  useLayoutEffect(() => {
    latest.current = task;
  });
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
