import { createContext, type ReactNode, useEffect, useState } from 'react';

/** `now` is in ms since 1970, and 0 outside any `TimeInterval`. */
export const TimeIntervalContext = createContext({ now: 0 });

interface TimeIntervalProps {
  /** False: the time stands still. */
  active: boolean;
  /** In ms. */
  intervalTime?: number;
  children?: ReactNode;
}

/** A clock for its content; a tick renders only what reads the time. */
export function TimeInterval({ active, intervalTime = 60_000, children }: TimeIntervalProps) {
  const [time, setTime] = useState(() => ({ now: Date.now() }));
  useEffect(() => {
    if (!active) return undefined;
    const tick = () => setTime({ now: Date.now() });
    tick();
    const timer = setInterval(tick, intervalTime);
    return () => clearInterval(timer);
  }, [active, intervalTime]);
  return <TimeIntervalContext value={time}>{children}</TimeIntervalContext>;
}
