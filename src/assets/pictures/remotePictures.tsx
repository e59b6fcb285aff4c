/*
 * Draws the pad of a remote control and the arrows that go with it as separate pictures. Both pass
 * other props on to `Picture`, so a caller can resize them or give them a name for screen readers.
 */
import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';
import { color } from '@/kit/theme/colorPalette';
import { Picture } from './pictureParts';

/** Four round arms that flow into each other. */
const CROSS =
  'M113 2c23 0 40 16 43 37 3 18 13 28 31 31 21 3 37 19 37 41s-16 38-37 41c-18 3-28 13-31 31-3 21-20 37-43 37' +
  's-40-16-43-37c-3-18-13-28-31-31-21-3-37-19-37-41s16-38 37-41c18-3 28-13 31-31 3-21 20-37 43-37z';

/** The rocker of the remote control, with a hollow for the key in its middle. */
export function RemotePad(props: SvgProps) {
  // A gradient is found by its id, so each pad gets one of its own.
  const face = useId();
  // The same outline is painted first 3.5 lower as a shadow. It ends at 220 and its shadow at
  // 223.5, just inside the height of 225.
  return (
    <Picture size={[226, 225]} {...props}>
      <Defs>
        <LinearGradient id={face} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={color.mistBlue01} />
          <Stop offset="1" stopColor={color.teal100} />
        </LinearGradient>
      </Defs>
      <Path d={CROSS} transform="translate(0 3.5)" fill={color.mistBlue04} opacity={0.28} />
      <Path d={CROSS} fill={`url(#${face})`} stroke={color.mistBlue03} strokeWidth={1.5} />
      <Circle cx={113} cy={112.5} r={48} fill={color.mistBlue03} opacity={0.7} />
    </Picture>
  );
}

/**
 * Degrees clockwise from the path below, which points up.
 */
const turns = { up: 0, right: 90, down: 180, left: 270 };

export function RemoteArrow({ direction, ...rest }: SvgProps & { direction: keyof typeof turns }) {
  // The arrow spans 5 to 23 across and 9.5 to 18.5 down, so its middle is 14 14, the point it
  // turns around. It stays centred in all four directions.
  return (
    <Picture size={[28, 28]} {...rest}>
      <Path
        d="m5 18.5 9-9 9 9"
        transform={`rotate(${turns[direction]} 14 14)`}
        stroke={color.mistBlue05}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Picture>
  );
}
