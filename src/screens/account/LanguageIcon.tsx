/*
 * Draws a globe from a circle, a narrow ellipse as meridian and two parallels; at 24 of 1024 units
 * the stroke of 72 comes out about 1.7 wide.
 */
import Svg, { Circle, Ellipse, Path } from 'react-native-svg';
import { color } from '@/kit/theme/colorPalette';

/** A globe. */
export function LanguageIcon() {
  return (
    <Svg width={24} height={24} viewBox="0 0 1024 1024" fill="none" stroke={color.teal700} strokeWidth={72}>
      <Circle cx={512} cy={512} r={400} />
      <Ellipse cx={512} cy={512} rx={176} ry={400} />
      <Path d="M146 384h732M146 640h732" />
    </Svg>
  );
}
