import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useIsShownFor } from '@/components/useIsShownFor';
import { screenWidth } from '@/platform/screenSize';

const pale = '#f8f9fb';
const grey = [pale, '#ebebeb', pale] as const;
const left = { x: 0, y: 0 };
const right = { x: 1, y: 0 };

/** Pictures from the cache are there before; a list that scrolls fast should not start a light for each. */
const DELAY = 200;

interface ShimmerProps {
  /** The ground, the light and the ground again. */
  colors?: readonly [string, string, string];
  style?: StyleProp<ViewStyle>;
}

/** A light that runs over an area whose picture is on its way. */
export function Shimmer({ colors = grey, style }: ShimmerProps) {
  const runs = useIsShownFor(DELAY);
  return (
    <View style={[styles.area, { backgroundColor: colors[0] }, style]}>
      {runs && (
        <Animated.View style={light}>
          <LinearGradient colors={colors} start={left} end={right} style={styles.fill} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  fill: { flex: 1 },
});

// Declared rather than driven from code: many of these run at once while a list loads.
const light = {
  width: screenWidth,
  height: '100%',
  animationName: {
    from: { transform: [{ translateX: -screenWidth }] },
    to: { transform: [{ translateX: screenWidth }] },
  },
  animationDuration: '1400ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;
