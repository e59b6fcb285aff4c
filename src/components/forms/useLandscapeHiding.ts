import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * Hides a field while the phone lies on its side: a wide first layout and every widening mean that it was turned.
 */
export function useLandscapeHiding(isEnabled: boolean) {
  const width = useRef(0);
  const [isHidden, setIsHidden] = useState(false);
  if (!isEnabled) return { style: undefined, onLayout: undefined };
  return {
    style: { opacity: isHidden ? 0 : 1 },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const next = nativeEvent.layout.width;
      setIsHidden(next > (width.current || 500));
      width.current = next;
    },
  };
}
