/*
 * Lays three layers over each other: a full circle as the track, a ProgressRing for the part that
 * is done, and an optional text in the centre. One clamped progress feeds both the ring and the
 * text, so the two agree.
 */
import { StyleSheet, View } from 'react-native';
import { KitText } from '@/kit/text/KitText';
import { type ColorValueOrName, resolveColor } from '@/kit/theme/colorPalette';
import type { TextStyleName } from '@/kit/theme/textStyles';
import { ProgressRing } from './ProgressRing';

interface ProgressCircleProps {
  /** From 0 to 1. */
  progress?: number;
  thickness?: number;
  size?: number;
  color?: ColorValueOrName;
  unfilledColor?: ColorValueOrName;
  showsText?: boolean;
  formatText?: (progress: number) => string;
  textStyle?: TextStyleName;
}

/**
 * Rounds to whole percents, so 0.456 reads "46%".
 */
const percent = (progress: number) => `${Math.round(progress * 100)}%`;

/** A ring filled as far as something is done, with a text in its middle. */
export function ProgressCircle(props: ProgressCircleProps) {
  const { thickness = 2, size = 60, color = 'blue', unfilledColor = 'borderGrey' } = props;
  const { showsText = false, formatText = percent, textStyle = 'body' } = props;
  // Clamped before use, so a custom formatText also gets a number from 0 to 1, and a missing
  // progress counts as 0.
  const progress = Math.min(1, Math.max(0, props.progress ?? 0));
  // The border lies inside the box, so its middle runs at the radius of the ring's stroke: with
  // size 60 and thickness 2, both are at 29.
  const track = { borderWidth: thickness, borderRadius: size / 2, borderColor: resolveColor(unfilledColor) };
  return (
    <View style={{ width: size, height: size }}>
      <View style={[styles.fill, track]} />
      <ProgressRing size={size} thickness={thickness} color={resolveColor(color)} progress={progress} />
      {showsText && (
        <View style={styles.fill}>
          <KitText textStyle={textStyle} color={color}>
            {formatText(progress)}
          </KitText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
