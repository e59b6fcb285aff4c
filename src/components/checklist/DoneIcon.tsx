import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import done from '@/assets/animations/done.json';
import { VectorAnimation } from '@/kit/animation/VectorAnimation';
import { color } from '@/kit/theme/colorPalette';

/** Times its size the disc covers a row of any width. */
const GROWN = 15;

/** The mark of a finished step; its ground grows until it fills the row that clips it. */
export function DoneIcon({ animate = false }: { animate?: boolean | undefined }) {
  const isFocused = useIsFocused();
  const hasRun = useRef(false);
  // Only a mark that is switched on later waits until its screen is in front.
  const runsAtOnce = useRef(animate);
  const progress = useSharedValue(animate ? 0 : 1);
  const size = useSharedValue(animate ? 0 : GROWN);

  useEffect(() => {
    if (hasRun.current) return;
    progress.value = animate ? 0 : 1;
    size.value = animate ? 0 : GROWN;
    if (!animate || !(isFocused || runsAtOnce.current)) return;
    hasRun.current = true;
    progress.value = withTiming(1, { duration: 5000, easing: Easing.linear });
    size.value = withDelay(800, withTiming(GROWN, { duration: 1000, easing: Easing.inOut(Easing.ease) }));
  }, [animate, isFocused, progress, size]);

  const grown = useAnimatedStyle(() => ({ transform: [{ scale: size.value }] }));
  return (
    <>
      <Animated.View style={[styles.disc, grown]} />
      <VectorAnimation source={done} progress={progress} style={styles.mark} />
    </>
  );
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: color.teal100,
  },
  mark: { width: 48, height: 48 },
});
