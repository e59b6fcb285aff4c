import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/**
 * Keeps a browser from scrolling under a finger or a mouse that selects or carries something. It asks only a listener that was
 * there when the finger came down.
 */
export function useHoldScroll(view: RefObject<View | null>, isHeld: () => boolean) {
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    const hold = (event: Event) => {
      if (event.cancelable && isHeld()) event.preventDefault();
    };
    element?.addEventListener('touchmove', hold, { passive: false });
    element?.addEventListener('mousemove', hold);
    return () => {
      element?.removeEventListener('touchmove', hold);
      element?.removeEventListener('mousemove', hold);
    };
  }, [view, isHeld]);
}
