import { useRef, useState } from 'react';
import { useLatest } from '@/kit/useLatest';

const SETTLE_MS = 500;

/**
 * What a control shows, and how it reports a choice: of a quick run of choices only the last is passed on. The
 * wait goes on when the screen closes, since the user has seen the control change.
 */
export function useSettledChoice<Value>(value: Value, onChange: (value: Value) => void, waitMs = SETTLE_MS) {
  const [pending, setPending] = useState<{ value: Value }>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useLatest(onChange);

  function choose(next: Value) {
    setPending({ value: next });
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      setPending(undefined);
      latest.current(next);
    }, waitMs);
  }
  return [pending ? pending.value : value, choose] as const;
}
