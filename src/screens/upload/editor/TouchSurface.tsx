import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import type { CropArea, Size } from '@/platform/photoEditing/types';
import { onPhoto } from './photoEdits';
import type { Point } from './photoMarks';

interface TouchSurfaceProps {
  /** The part of the photo beneath, and its size on the screen. */
  crop: CropArea;
  size: Size;
  onTouch: (point: Point) => void;
  onMove: (point: Point) => void;
  onSecondFinger: () => void;
}

/** Tells where on the photo one finger comes down and where it goes. */
export function TouchSurface({ crop, size, onTouch, onMove, onSecondFinger }: TouchSurfaceProps) {
  const pointOf = ({ x, y }: Point) => onPhoto(crop, { x: x / size.width, y: y / size.height });
  const pan = Gesture.Pan()
    .withTestId('photoTouch')
    .runOnJS(true)
    .minDistance(0)
    .maxPointers(1)
    .onBegin(touch => onTouch(pointOf(touch)))
    .onUpdate(touch => onMove(pointOf(touch)))
    // An iPhone's pan would go on with the first one.
    .onTouchesDown(({ numberOfTouches }) => numberOfTouches > 1 && onSecondFinger());
  return (
    <GestureDetector gesture={pan}>
      <View style={StyleSheet.absoluteFill} />
    </GestureDetector>
  );
}
