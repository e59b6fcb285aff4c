/*
 * Shows a knob at the end of an arm and turns its drag into factors and angles for the hand.
 * Touching calls grip before any stretch or turn, so the hand knows what it works on. Each pull
 * then reports only the change since the last one.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { DEGREES } from '../arithmetic';
import type { Point } from '../photoMarks';
import { knobStyles } from './knobStyles';
import { useDrag } from './useDrag';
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
  // Fixed while dragging, though arm itself changes with every render, because the way is measured
  // from the touch.
  const start = useRef(arm);
  const last = useRef(arm);
  const drag = useDrag();
  function hold() {
    hand.grip();
    start.current = arm;
    last.current = arm;
  }
  function pull(way: Point) {
    const next = { x: start.current.x + way.x, y: start.current.y + way.y };
    const before = last.current;
    last.current = next;
    hand.stretch(Math.hypot(next.x, next.y) / Math.hypot(before.x, before.y));
    const turned = (Math.atan2(next.y, next.x) - Math.atan2(before.y, before.x)) * DEGREES;
    // Takes the short way round where atan2 jumps: from 179 to -179 degrees is -358, which becomes
    // 2.
    hand.turn(turned > 180 ? turned - 360 : turned < -180 ? turned + 360 : turned);
  }
  return (
    <GestureDetector gesture={drag(hold, pull)}>
      <View style={[knobStyles.area, { left: middle.x + arm.x, top: middle.y + arm.y }]} testID="grip">
        <View style={knobStyles.dot} />
      </View>
    </GestureDetector>
  );
}
