import { useEffect, useRef } from 'react';

/** Whether the screen is still there, for what ends after it may have closed. */
export function useIsOpen() {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
}
