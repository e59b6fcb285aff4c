import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const FADE_DISTANCE = 16;

interface StatusBarShadeProps {
  color: string;
  /** How far the page is scrolled. */
  scroll: SharedValue<number>;
  /** Where what may stand behind the clock ends. */
  from?: number;
}

/** Keeps the clock readable over a page that begins behind it: covers what has been scrolled up to there. */
export function StatusBarShade({ color, scroll, from = 0 }: StatusBarShadeProps) {
  const { top } = useSafeAreaInsets();
  const fading = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.max(0, (scroll.value - from) / FADE_DISTANCE)),
  }));
  return <Animated.View style={[styles.shade, { height: top, backgroundColor: color }, fading]} />;
}

const styles = StyleSheet.create({
  shade: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
