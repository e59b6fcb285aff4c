import { useCallback, useLayoutEffect, useRef } from 'react';

/** One function for as long as the component is there. The rows of a list keep it, and need no new render for it. */
export function useLastingCallback<Values extends unknown[]>(callback: (...values: Values) => void) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...values: Values) => latest.current(...values), []);
}
