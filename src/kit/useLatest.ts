import { type RefObject, useLayoutEffect, useRef } from 'react';

/** What the last finished render had, for what runs later: a listener, a timer. A render does not read it. */
export function useLatest<Value>(value: Value): Readonly<RefObject<Value>> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
