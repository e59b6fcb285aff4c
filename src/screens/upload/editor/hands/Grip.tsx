import { useRef } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { DEGREES } from '../arithmetic';
import type { Point } from '../photoMarks';
import { knobStyles } from './knobStyles';
import type { Hand } from './useHand';

interface GripProps {
  middle: Point;
  /** How far the grip is from the middle, and in which direction, clockwise from the right. */
  distance: number;
  degrees: number;
  hand: Hand;
}

/** Scales and turns with one finger, around the middle. */
export function Grip({ middle, distance, degrees, hand }: GripProps) {
  const arm = { x: distance * Math.cos(degrees / DEGREES), y: distance * Math.sin(degrees / DEGREES) };
  const start = useRef(arm);
  const last = useRef(arm);
  const pan = Gesture.Pan()
    .withTestId('photoGrip')
    .runOnJS(true)
    .minDistance(0)
    .onBegin(() => {
      hand.grip();
      start.current = arm;
      last.current = arm;
    })
    .onUpdate(({ translationX, translationY }) => {
      const next = { x: start.current.x + translationX, y: start.current.y + translationY };
      const before = last.current;
      last.current = next;
      hand.stretch(Math.hypot(next.x, next.y) / Math.hypot(before.x, before.y));
      const way = (Math.atan2(next.y, next.x) - Math.atan2(before.y, before.x)) * DEGREES;
      hand.turn(way > 180 ? way - 360 : way < -180 ? way + 360 : way);
    });
  return (
    <GestureDetector gesture={pan}>
      <View style={[knobStyles.area, { left: middle.x + arm.x, top: middle.y + arm.y }]} testID="grip">
        <View style={knobStyles.dot} />
      </View>
    </GestureDetector>
  );
}
