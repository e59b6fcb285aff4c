import { useRef, useState } from 'react';
import { useLatest } from '@/kit/useLatest';
import { appState } from '@/platform/appState';

const SETTLE_MS = 500;

/**
 * What a control shows, and how it reports a choice: of a quick run of choices only the last is passed on. The
 * wait goes on when the screen closes, since the user has seen the control change.
 */
export function useSettledChoice<Value>(value: Value, onChange: (value: Value) => void, waitMs = SETTLE_MS) {
  const [pending, setPending] = useState<{ value: Value }>();
  const stopWaiting = useRef(() => {});
  const latest = useLatest(onChange);

  function choose(next: Value) {
    setPending({ value: next });
    stopWaiting.current();
    function report() {
      stopWaiting.current();
      setPending(undefined);
      latest.current(next);
    }
    const timer = setTimeout(report, waitMs);
    // Out of sight no timer is called.
    const unsubscribe = appState.subscribe(status => status === 'background' && report());
    stopWaiting.current = () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }
  return [pending ? pending.value : value, choose] as const;
}
