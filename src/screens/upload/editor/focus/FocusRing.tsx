import { StyleSheet, View } from 'react-native';
import type { CropArea, Size } from '@/platform/photoEditing/types';
import { Grip } from '../hands/Grip';
import { Outline } from '../hands/Outline';
import type { Hand } from '../hands/useHand';
import type { Focus } from '../photoMarks';
import { spotOn } from '../spots';

interface FocusRingProps {
  /** Where the whole photo lies on the screen. */
  photo: CropArea;
  /** What of it is in view. */
  size: Size;
  focus: Focus;
  hand: Hand;
}

/** The edge of what stays sharp. */
export function FocusRing({ photo, size, focus, hand }: FocusRingProps) {
  const spot = spotOn(photo, focus);
  const isRound = focus.shape === 'circle';
  const height = 2 * spot.size;
  // A band ends outside the photo.
  const width = isRound ? height : 3 * Math.hypot(size.width, size.height);
  return (
    <>
      <View style={styles.view}>
        <Outline spot={spot} size={{ width, height }} isRound={isRound} />
      </View>
      <Grip middle={spot} distance={spot.size} degrees={spot.angle + (isRound ? 45 : 90)} hand={hand} />
    </>
  );
}

const styles = StyleSheet.create({
  view: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
