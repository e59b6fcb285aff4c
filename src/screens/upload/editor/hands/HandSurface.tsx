/*
 * Lies invisibly over the photo and translates gestures into calls on the hand. The four gestures
 * run at once, so two fingers can move, scale and turn together. A touch is reported first, then
 * changes in fractions of the photo, factors and degrees.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import type { CropArea, Size } from '@/platform/photoEditing/types';
import { DEGREES } from '../arithmetic';
import { onPhoto } from '../photoEdits';
import type { Point } from '../photoMarks';
import type { Hand } from './useHand';

interface HandSurfaceProps {
  /** The part of the photo beneath, and its size on the screen. */
  crop: CropArea;
  size: Size;
  hand: Hand;
}

/** One finger moves; two also scale and turn, wherever they are. */
export function HandSurface({ crop, size, hand }: HandSurfaceProps) {
  const pointOf = ({ x, y }: Point) => onPhoto(crop, { x: x / size.width, y: y / size.height });
  const first = useRef<Point>({ x: 0, y: 0 });
  // A distance, so the crop's origin plays no part: 20 pixels on a view 200 wide that shows half
  // the photo's width are 0.05.
  const move = (x: number, y: number) =>
    hand.move({ x: (x / size.width) * crop.width, y: (y / size.height) * crop.height });
  const pan = Gesture.Pan()
    .withTestId('photoHand')
    .runOnJS(true)
    .averageTouches(true)
    .minDistance(1)
    .onBegin(({ x, y }) => {
      first.current = { x, y };
      hand.touch(pointOf({ x, y }));
    })
    // The movement by which the gesture was recognised is in none of its changes.
    .onStart(({ x, y, numberOfPointers }) => {
      // With more fingers, x and y are their average, and its distance from the first touch isn't
      // a movement.
      if (numberOfPointers === 1) move(x - first.current.x, y - first.current.y);
    })
    .onChange(({ changeX, changeY }) => move(changeX, changeY));
  const pinch = Gesture.Pinch()
    .withTestId('photoPinch')
    .runOnJS(true)
    .onChange(({ scaleChange }) => hand.stretch(scaleChange));
  // The gesture reports radians, the hand counts in degrees.
  const rotation = Gesture.Rotation()
    .withTestId('photoRotation')
    .runOnJS(true)
    .onChange(({ rotationChange }) => hand.turn(rotationChange * DEGREES));
  const tap = Gesture.Tap()
    .runOnJS(true)
    .maxDistance(10)
    .onEnd((touch, isTap) => isTap && hand.tap(pointOf(touch)));
  return (
    <GestureDetector gesture={Gesture.Simultaneous(pan, pinch, rotation, tap)}>
      <View style={StyleSheet.absoluteFill} />
    </GestureDetector>
  );
}
