import { useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import type { Point } from '../photoMarks';

/**
 * Drags that are measured from where the finger came down: on phones a pan leaves its first movement out of its
 * translation.
 */
export function useDrag() {
  const touch = useRef<Point>({ x: 0, y: 0 });
  const first = useRef<Point>({ x: 0, y: 0 });
  return (onTouch: () => void, onDrag: (way: Point) => void) =>
    Gesture.Pan()
      .runOnJS(true)
      .minDistance(0)
      .onBegin(({ x, y }) => {
        touch.current = { x, y };
        first.current = { x: 0, y: 0 };
        onTouch();
      })
      .onStart(({ x, y, numberOfPointers }) => {
        if (numberOfPointers === 1) first.current = { x: x - touch.current.x, y: y - touch.current.y };
      })
      .onUpdate(({ translationX, translationY }) =>
        onDrag({ x: first.current.x + translationX, y: first.current.y + translationY }),
      );
}
