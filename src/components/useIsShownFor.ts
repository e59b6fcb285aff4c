import { useEffect, useState } from 'react';

/** True once the component has been there for so many milliseconds; what comes and goes sooner would only flash. */
export function useIsShownFor(duration: number): boolean {
  const [hasPassed, setHasPassed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasPassed(true), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  return hasPassed;
}
