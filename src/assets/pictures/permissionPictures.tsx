/*
 * Draws the pictures that go with requests for access to photos and for notifications. Both stack
 * plain shapes, and later ones cover earlier ones. Repeated shapes take their shared values from
 * an object or a list.
 */
import { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '@/kit/theme/colorPalette';
import { Picture, tone } from './pictureParts';

export function PermissionPhotoIllustration(props: SvgProps) {
  const card = { width: 66, height: 50, rx: 5, fill: tone.white };
  // The front card is drawn twice. The first pass has a white stroke of 8, which reaches 4 units
  // outwards, and the teal stroke then covers 1 of them, so 3 units of white separate it from the
  // tilted card behind. That card turns about (33, 25), the middle of its 66 by 50 units.
  return (
    <Picture size={[84, 65]} {...props}>
      <G transform="translate(13 8) rotate(13 33 25) scale(0.95)">
        <Rect {...card} stroke={tone.teal} strokeWidth={2} />
      </G>
      <Rect {...card} x={2} y={13} stroke={tone.white} strokeWidth={8} />
      <Rect {...card} x={2} y={13} stroke={tone.teal} strokeWidth={2} />
      <Circle cx={19} cy={27} r={4.5} fill={tone.teal} />
      <Path
        d="M9 53l13-11c2.5-2 5-2 7.5 0l5 4.5M30 50l13-14c2.5-2.6 6-2.6 8.5 0L62 47"
        stroke={tone.teal}
        strokeWidth={3}
        strokeLinecap="round"
      />
    </Picture>
  );
}

/**
 * Colours go round in threes by position in the list: the fifth dot has index 4, and 4 % 3 = 1
 * picks '#3F3D56'. Inserting a dot shifts the colours of all that follow. Each pair must be
 * unique, as it forms the React key.
 */
const dots: readonly [x: number, y: number, fill: string][] = [
  [6, 30],
  [14, 14],
  [24, 24],
  [30, 8],
  [42, 16],
  [52, 5],
  [60, 18],
  [70, 9],
  [80, 4],
  [8, 48],
  [3, 66],
  [12, 76],
  [5, 92],
  [14, 104],
  [7, 120],
  [18, 128],
  [30, 134],
  [10, 142],
  [24, 148],
  [40, 146],
  [50, 136],
  [90, 12],
  [112, 8],
  [124, 22],
].map(([x = 0, y = 0], index) => [x, y, ['#E6E6E6', '#3F3D56', color.gold700][index % 3] ?? '']);

export function NotificationIllustration(props: SvgProps) {
  // The arm and hand come last, so that they reach over the phone. The phone turns about (48, 82),
  // the centre of its rectangle, and the bell inside the group turns with it.
  return (
    <Picture size={[141, 160]} {...props}>
      {dots.map(([x, y, fill]) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={2} fill={fill} />
      ))}
      <Path d="M98 104v46M113 104v46" stroke={color.grey700} strokeWidth={11} strokeLinecap="round" />
      <Path d="M92 155h9M110 155h9" stroke="#3F3D56" strokeWidth={7} strokeLinecap="round" />
      <Path d="M105 58c13 0 17 8 17 20v30H89V78c0-12 3-20 16-20z" fill={tone.teal} />
      <Path d="M101 48h9v11a4.5 4.5 0 0 1-9 0z" fill="#F0A594" />
      <Circle cx={105.5} cy={40} r={11} fill={tone.blush} />
      <Path d="M94 42c-3-13 4-18 12-17 8-1 15 5 11 18-2-6-5-8-12-8-6 0-9 2-11 7z" fill="#3F3D56" />
      <G transform="rotate(-9 48 82)">
        <Rect
          x={20}
          y={44}
          width={56}
          height={76}
          rx={7}
          fill={tone.white}
          stroke="#D5DBE1"
          strokeWidth={2}
        />
        <Path
          d="M48 62c8 0 12 6 12 13v8l4 6H32l4-6v-8c0-7 4-13 12-13zM43.5 93h9a4.5 4.5 0 0 1-9 0z"
          fill={tone.teal}
        />
        <Path d="M34 107h28" stroke="#E6E6E6" strokeWidth={4} strokeLinecap="round" />
      </G>
      <Path d="M94 68C88 82 84 88 73 90" stroke={color.teal800} strokeWidth={10} strokeLinecap="round" />
      <Circle cx={70} cy={91} r={5.5} fill={tone.blush} />
    </Picture>
  );
}
