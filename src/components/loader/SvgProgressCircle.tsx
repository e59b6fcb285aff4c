/*
 * Draws a circular progress indicator as SVG inside a view that announces itself as a progress
 * bar. The props are split in stages: ring settings and text options are taken out, and what
 * remains, including `aria-label`, goes to the outer view. One clamped fraction then feeds the
 * announced value, the length of the arc and the optional text, so the three agree.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native';
import Svg, { Circle, type CircleProps } from 'react-native-svg';
import { Text } from '@/kit/text/Text';
import { color as palette } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';

interface SvgProgressCircleProps extends ViewProps {
  'aria-label': string;
  /** From 0 to 1. */
  progress?: number;
  size?: number;
  thickness?: number;
  /** Of a line around the ring. */
  borderWidth?: number;
  /** Both are colour values, not palette names. */
  color?: string;
  unfilledColor?: string;
  strokeCap?: CircleProps['strokeLinecap'];
  showsText?: boolean;
  formatText?: (progress: number) => string;
  textStyle?: StyleProp<TextStyle>;
}

const percent = (progress: number) => `${Math.round(progress * 100)}%`;

/** A ring that fills clockwise from the top. */
export function SvgProgressCircle(props: SvgProgressCircleProps) {
  // Whatever is left in `view` is spread after the built-in accessibility props, so a caller can
  // override those.
  const { progress = 0, size = 60, thickness = 2, borderWidth = 0, strokeCap = 'round', ...others } = props;
  const { color = palette.blue, unfilledColor = palette.greyUnfilled, ...rest } = others;
  const { showsText = false, formatText = percent, textStyle, style, ...view } = rest;
  // Out-of-range input is clamped: 1.3 fills the ring and -0.2 leaves it empty. `formatText` gets
  // this fraction, not a percentage.
  const done = Math.min(1, Math.max(0, progress));
  // A stroke lies half on each side of its radius, so half the thickness is taken off to keep the
  // ring inside the box. With size 60, thickness 2 and border 1 the radius is 28: the ring covers
  // 27 to 29 and the border 29 to 30.
  const radius = (size - thickness) / 2 - borderWidth;
  // The circumference is the unit for the dash pattern. At radius 29 it is about 182, so a
  // progress of 0.25 draws a dash of about 45.6; the gap after it is a full circumference, which
  // keeps a second dash from showing.
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, fill: 'none' };
  return (
    <View
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(done * 100)}
      {...view}
      style={[{ width: size, height: size }, style]}
    >
      <Svg width={size} height={size}>
        {borderWidth > 0 && (
          <Circle {...ring} r={(size - borderWidth) / 2} stroke={color} strokeWidth={borderWidth} />
        )}
        <Circle {...ring} r={radius} stroke={unfilledColor} strokeWidth={thickness} />
        {/* A round end would leave a dot where nothing is done yet. */}
        {done > 0 && (
          <Circle
            {...ring}
            r={radius}
            stroke={color}
            strokeWidth={thickness}
            strokeLinecap={strokeCap}
            strokeDasharray={[done * length, length]}
            transform={`rotate(-90 ${size / 2} ${size / 2})`}
          />
        )}
      </Svg>
      {showsText && (
        <View style={styles.middle}>
          <Text allowFontScaling={false} style={[styles.text, { color, fontSize: size / 4.5 }, textStyle]}>
            {formatText(done)}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: FONT_FAMILY_BODY },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
