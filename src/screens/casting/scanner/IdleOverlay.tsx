/*
 * Covers the camera with a black ring that fades in when isIdle turns true and opens from the
 * tapped point on waking. The parent owns isIdle, and wake tells it through onActive that scanning
 * should go on. The opening lives in shared values, so it continues after isIdle has become false.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { NText } from '@/components/text/NText';
import { color } from '@/kit/theme/colorPalette';
import { screenHeight } from '@/platform/screenSize';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const SMALLEST_RADIUS = 2;
/**
 * Far enough above the top edge to hide the small hole while the cover is black. Waking by a
 * screen reader opens from here too, as it brings no position.
 */
const OUT_OF_SIGHT = { x: 0, y: -50 };
/** The cover is a ring, wide enough to reach every corner from wherever its hole is. */
const RING_WIDTH = screenHeight * 2;

interface IdleOverlayProps {
  isIdle: boolean;
  onActive: () => void;
}

/** Blacks out a camera that has stopped scanning; a tap opens it again from under the finger. */
export function IdleOverlay({ isIdle, onActive }: IdleOverlayProps) {
  const opacity = useSharedValue(0);
  const centre = useSharedValue(OUT_OF_SIGHT);
  const radius = useSharedValue(SMALLEST_RADIUS);
  // The hole left open by the last waking has to close before the cover fades in, or the camera
  // would show through it. Nothing happens when isIdle turns false, since wake has already started
  // the opening.
  useEffect(() => {
    if (!isIdle) return;
    centre.value = OUT_OF_SIGHT;
    radius.value = SMALLEST_RADIUS;
    opacity.value = withTiming(1, { duration: 800 });
  }, [isIdle, centre, radius, opacity]);

  // On a screen 800 high, the hole grows from 2 to 1600 in 1.2 seconds, which takes the black past
  // every corner.
  function wake(at: { x: number; y: number }) {
    centre.value = at;
    radius.value = withTiming(SMALLEST_RADIUS * screenHeight, { duration: 1200 });
    onActive();
  }
  // The handler runs on the JS thread because wake calls onActive, an ordinary React callback.
  const tap = Gesture.Tap()
    .enabled(isIdle)
    .runOnJS(true)
    .onStart(({ x, y }) => wake({ x, y }));

  const cover = useAnimatedStyle(() => ({ opacity: opacity.value }));
  // A stroke lies half inside and half outside its radius, so adding half the ring's width makes
  // radius the edge of the hole. With a screen height of 800 and a hole of 2, r is 802 and the
  // black reaches from 2 to 1602.
  const ring = useAnimatedProps(() => ({
    cx: centre.value.x,
    cy: centre.value.y,
    r: radius.value + RING_WIDTH / 2,
  }));
  return (
    <GestureDetector gesture={tap}>
      <Animated.View
        accessible={isIdle}
        role={isIdle ? 'button' : undefined}
        onAccessibilityTap={() => wake(OUT_OF_SIGHT)}
        style={[styles.cover, { pointerEvents: isIdle ? 'auto' : 'none' }, cover]}
      >
        <Svg width="100%" height="100%" aria-hidden style={StyleSheet.absoluteFill}>
          <AnimatedCircle animatedProps={ring} fill="none" stroke={color.black} strokeWidth={RING_WIDTH} />
        </Svg>
        {isIdle && <NText text="Tap to start scanning" typeScale="bodyLarge" color="white" align="center" />}
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, justifyContent: 'center' } });
