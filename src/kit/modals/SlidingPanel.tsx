import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { extendTrail, releaseVelocity, type TrailPoint } from '@/kit/gestures/releaseVelocity';
import { color } from '@/kit/theme/colorPalette';
import { screenHeight } from '@/platform/screenSize';
import { dropClickAfterDrag } from './dropClickAfterDrag';

interface SlidingPanelProps {
  /** From 0, below the screen, to 1, in place. */
  shown: SharedValue<number>;
  onPulledAway: () => void;
  /** How far from the top edge a finger can take the panel; content that scrolls needs the rest for itself. */
  grabHeight?: number | undefined;
  children: ReactNode;
}

export const slide = { duration: 260, easing: Easing.out(Easing.cubic) };
const FAST = 800;

/** A panel at the bottom edge that can be pulled down. */
export function SlidingPanel({ shown, onPulledAway, grabHeight, children }: SlidingPanelProps) {
  const pulled = useSharedValue(0);
  const height = useSharedValue(screenHeight);
  const trail = useSharedValue<TrailPoint[]>([]);

  const pull = useMemo(() => {
    const gesture = Gesture.Pan()
      .activeOffsetY(12)
      .failOffsetX([-24, 24])
      .onStart(({ translationX, translationY }) => {
        cancelAnimation(pulled);
        trail.value = extendTrail([], translationX, translationY);
      })
      .onUpdate(({ translationX, translationY }) => {
        trail.value = extendTrail(trail.value, translationX, translationY);
        pulled.value = Math.max(0, translationY);
      })
      .onEnd(event => {
        const isAway =
          event.translationY > height.value / 3 || releaseVelocity(trail.value, performance.now()).y > FAST;
        if (isAway) scheduleOnRN(onPulledAway);
        // The owner may keep the panel open.
        pulled.value = withTiming(0, slide);
        scheduleOnRN(dropClickAfterDrag);
      });
    return grabHeight ? gesture.hitSlop({ top: 0, height: grabHeight }) : gesture;
  }, [grabHeight, onPulledAway, pulled, height, trail]);

  const style = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - shown.value) * height.value + pulled.value }],
  }));
  return (
    <GestureDetector gesture={pull}>
      <Animated.View
        style={[styles.panel, style]}
        onLayout={({ nativeEvent }) => {
          height.value = nativeEvent.layout.height;
        }}
      >
        {children}
        <View style={styles.below} />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  panel: { maxHeight: '100%' },
  // Above a keyboard the panel goes on behind it.
  below: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: screenHeight,
    backgroundColor: color.white,
  },
});
