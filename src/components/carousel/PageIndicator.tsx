/*
 * Draws the row of dots under a carousel and lets a finger, arrow keys or a screen reader change
 * the page. The dark dot is driven by the shared position of the page row, so it moves without a
 * render. A finger on the strip moves a separate bubble and calls `moveTo` when the gesture ends.
 */
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { useTranslate } from '@/i18n/useTranslate';
import { adjustable } from '@/kit/spoken/adjustable';
import { color } from '@/kit/theme/colorPalette';

interface PageIndicatorProps {
  count: number;
  /** Of a page. */
  width: number;
  shownPage: number;
  /** Of the page row, and the place of its first item. */
  position: SharedValue<number>;
  lead: SharedValue<number>;
  /**
   * Called from the gesture on the UI thread and from `turn` on the JavaScript thread, so it has
   * to work on both.
   */
  moveTo: (page: number) => void;
}

const SIZE = 8;
const STEP = 22;

/** A dot a page; the dark one follows the finger, and a finger on the strip chooses a page. */
export function PageIndicator({ count, width, shownPage, position, lead, moveTo }: PageIndicatorProps) {
  const t = useTranslate();
  const pressed = useSharedValue(0);
  const bubble = useSharedValue(1);

  // The gesture callbacks run on the UI thread, hence the directive. With 22 points a dot, an `x`
  // of 50 gives page 2; places beyond the ends count as the first or last page.
  const touch = (x: number) => {
    'worklet';
    pressed.value = Math.max(0, Math.min(count - 1, Math.floor(x / STEP)));
  };
  // The long press of 1 ms lets a resting finger start the gesture without having to move first.
  const slide = Gesture.Pan()
    .activateAfterLongPress(1)
    .shouldCancelWhenOutside(true)
    .onStart(({ x }) => {
      touch(x);
      bubble.value = withSpring(4);
    })
    .onUpdate(({ x }) => touch(x))
    .onEnd(() => {
      bubble.value = withSpring(1);
      moveTo(pressed.value);
    });

  // Limited again here because `count` may have shrunk since the last touch.
  const bubbleStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: Math.min(pressed.value, count - 1) * STEP }, { scale: bubble.value }],
  }));
  const dotStyle = useAnimatedStyle(() => {
    // With a width of 400, a position of -600 and a lead of 0, the page is 1.5, so the dot stands
    // halfway between the second and third.
    const page = -position.value / width - lead.value;
    return { transform: [{ translateX: Math.max(0, Math.min(count - 1, page)) * STEP }] };
  });

  // Stops at both ends instead of wrapping round.
  const turn = (pages: number) => moveTo(Math.max(0, Math.min(count - 1, shownPage + pages)));
  // Views have keys in a browser only.
  const arrowKeys = {
    onKeyDown({ key }: { key: string }) {
      if (key === 'ArrowRight') turn(1);
      if (key === 'ArrowLeft') turn(-1);
    },
  };
  return (
    <GestureDetector gesture={slide}>
      <View
        style={[styles.strip, { width: STEP * count }]}
        {...adjustable({
          label: t('common.pages'),
          min: 1,
          max: count,
          now: shownPage + 1,
          text: `${shownPage + 1} / ${count}`,
          onStep: turn,
        })}
        tabIndex={0}
        {...arrowKeys}
      >
        {Array.from({ length: count }, (_, page) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the dots are alike
          <View key={page} style={[styles.dot, { left: styles.dot.left + page * STEP }]} />
        ))}
        <Animated.View style={[styles.dot, bubbleStyle]} />
        <Animated.View style={[styles.dot, styles.current, dotStyle]} />
      </View>
    </GestureDetector>
  );
}

/**
 * The dot sits in the middle of its step, (22 - 8) / 2 = 7 from the left, and of the strip's
 * height, (32 - 8) / 2 = 12.
 */
const styles = StyleSheet.create({
  strip: { alignSelf: 'center', height: SIZE + 24 },
  dot: {
    position: 'absolute',
    top: 12,
    left: (STEP - SIZE) / 2,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: color.mistBlue03,
  },
  current: { backgroundColor: color.mistBlue04 },
});
