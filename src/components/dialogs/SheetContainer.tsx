import { type ReactNode, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { color } from '@/kit/theme/colorPalette';
import { screenHeight } from '@/platform/screenSize';
import { dropClickAfterDrag } from './dropClickAfterDrag';
import { ModalLayer } from './ModalLayer';

interface SheetContainerProps {
  label?: string | undefined;
  onDismiss: () => void;
  /** How far from the top edge a finger can take the sheet; content that scrolls needs the rest for itself. */
  grabHeight?: number;
  children: ReactNode;
}

const slide = { duration: 260, easing: Easing.out(Easing.cubic) };
const FAST = 800;

/** A panel at the bottom edge that slides in and can be pulled down. */
export function SheetContainer({ label, onDismiss, grabHeight, children }: SheetContainerProps) {
  const shown = useSharedValue(0);
  const pulled = useSharedValue(0);
  const height = useSharedValue(screenHeight);
  useEffect(() => {
    shown.value = withTiming(1, slide);
  }, [shown]);

  const pull = useMemo(() => {
    const gesture = Gesture.Pan()
      .activeOffsetY(12)
      .failOffsetX([-24, 24])
      .onStart(() => {
        cancelAnimation(pulled);
      })
      .onUpdate(event => {
        pulled.value = Math.max(0, event.translationY);
      })
      .onEnd(event => {
        const isAway = event.translationY > height.value / 3 || event.velocityY > FAST;
        if (isAway) scheduleOnRN(onDismiss);
        // A caller may keep the sheet open.
        pulled.value = withTiming(0, slide);
        scheduleOnRN(dropClickAfterDrag);
      });
    return grabHeight ? gesture.hitSlop({ top: 0, height: grabHeight }) : gesture;
  }, [grabHeight, onDismiss, pulled, height]);

  const style = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - shown.value) * height.value + pulled.value }],
  }));
  return (
    <ModalLayer label={label} onDismiss={onDismiss} shown={shown} isAtBottom>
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
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  panel: { maxHeight: '100%' },
  // Above a keyboard the sheet goes on behind it.
  below: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: screenHeight,
    backgroundColor: color.white,
  },
});
