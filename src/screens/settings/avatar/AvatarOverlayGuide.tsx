import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

/** Darkens everything but the circle that becomes the profile picture. */
export function AvatarOverlayGuide({ width, height }: { width: number; height: number }) {
  const r = 0.495 * width;
  const cx = width / 2;
  const cy = height / 2 - (r / 2 - 43);

  const hole = `M${cx - r} ${cy}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
  const shade = `M0 0H${width}V${height}H0z${hole}`;

  // The guides end on the circle.
  const offset = 0.4 * r;
  const reach = Math.sqrt(r ** 2 - offset ** 2);
  const guides = [-offset, offset]
    .map(at => `M${cx - reach} ${cy + at}h${2 * reach}M${cx + at} ${cy - reach}v${2 * reach}`)
    .join('');
  return (
    <View aria-hidden style={styles.layer}>
      <Svg width={width} height={height}>
        <Path d={shade} fill="black" fillOpacity={0.75} fillRule="evenodd" />
        <Circle cx={cx} cy={cy} r={r} fill="none" stroke="white" />
        <Path d={guides} stroke="white" strokeWidth={1} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
