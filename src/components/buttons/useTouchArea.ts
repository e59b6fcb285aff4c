import { useState } from 'react';
import type { LayoutChangeEvent, ViewProps } from 'react-native';

const SMALLEST_TARGET = 44;

/** The props that give a control its `hitSlop`, or without one what it lacks of 44 by 44. */
export function useTouchArea({ hitSlop, onLayout }: Pick<ViewProps, 'hitSlop' | 'onLayout'>): object {
  const [across, setAcross] = useState(0);
  const [down, setDown] = useState(0);
  if (hitSlop !== undefined) return { hitSlop };
  return {
    hitSlop: { top: down, right: across, bottom: down, left: across },
    onLayout: (event: LayoutChangeEvent) => {
      const { width, height } = event.nativeEvent.layout;
      setAcross(Math.max(0, (SMALLEST_TARGET - width) / 2));
      setDown(Math.max(0, (SMALLEST_TARGET - height) / 2));
      onLayout?.(event);
    },
  };
}
