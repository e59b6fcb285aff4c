import { useCallback } from 'react';
import { useLatest } from './useLatest';

/**
 * One function for as long as the component is there, which does what the last render wants. The rows of a list keep
 * it, and need no new render for it. It is for events; a render does not call it.
 */
export function useLastingCallback<Values extends unknown[], Result>(
  callback: (...values: Values) => Result,
): (...values: Values) => Result {
  const latest = useLatest(callback);
  return useCallback((...values) => latest.current(...values), []);
}
