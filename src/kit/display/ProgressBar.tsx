import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '@/kit/theme/colorPalette';

interface ProgressBarProps {
  /** From 0 to 1. */
  progress?: number;
  /** No fraction is known yet: the line stays empty. */
  indeterminate?: boolean;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A thin line that fills from the left. */
export function ProgressBar({ progress = 0, indeterminate = false, height = 2, style }: ProgressBarProps) {
  const done = indeterminate ? 0 : Math.min(1, Math.max(0, progress));
  return (
    <View style={[styles.row, style]}>
      <View
        role="progressbar"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={indeterminate ? undefined : Math.round(done * 100)}
        style={[styles.line, { height }]}
      >
        <View style={[styles.done, { width: `${done * 100}%` }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginVertical: 14 },
  line: { width: '100%', backgroundColor: color.borderGrey },
  done: { height: '100%', backgroundColor: color.blue },
});
