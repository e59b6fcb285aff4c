import { useEffect, useState } from 'react';

const STILL_MS = 150;

/** Whether a value has stayed the same for a moment. */
export function useIsStill(value: unknown) {
  const [seen, setSeen] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSeen(value), STILL_MS);
    return () => clearTimeout(timer);
  }, [value]);
  return seen === value;
}
