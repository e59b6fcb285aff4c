/*
 * Draws a horizontal track with one of two fillings: a blue part as wide as the progress, or a
 * light that keeps running across. The track carries the progress role and its values for screen
 * readers, while the caller's style goes to the row around it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { color } from '@/kit/theme/colorPalette';

interface ProgressBarProps {
  /** What a screen reader says is going on. */
  label: string;
  /** From 0 to 1. */
  progress?: number;
  /** No fraction is known yet: a light runs along the line. */
  indeterminate?: boolean;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A thin line that fills from the left. */
export function ProgressBar({
  label,
  progress = 0,
  indeterminate = false,
  height = 2,
  style,
}: ProgressBarProps) {
  // Kept within 0 and 1, so the filling never outgrows the track: 1.2 becomes 1 and is read out as
  // 100, and 0.456 is read out as 46.
  const done = Math.min(1, Math.max(0, progress));
  return (
    <View style={[styles.row, style]}>
      <View
        accessible
        role="progressbar"
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={indeterminate ? undefined : Math.round(done * 100)}
        style={[styles.line, { height }]}
      >
        {indeterminate ? (
          <Animated.View style={running} />
        ) : (
          <View style={[styles.done, { width: `${done * 100}%` }]} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginVertical: 14 },
  line: { width: '100%', overflow: 'hidden', backgroundColor: color.borderGrey },
  done: { height: '100%', backgroundColor: color.blue },
});

/**
 * A translation in percent refers to the light's own width, not to the track's. At 30% of the
 * track, the track is about 333% of the light, so the run from -100% to 334% begins and ends just
 * out of sight, where the clipping hides the jump back.
 */
const running = {
  width: '30%',
  height: '100%',
  backgroundColor: color.blue,
  animationName: {
    from: { transform: [{ translateX: '-100%' }] },
    to: { transform: [{ translateX: '334%' }] },
  },
  animationDuration: '1600ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;
