/*
 * Draws the pictures that belong to a photo frame: its empty background, a welcome, a bezel and
 * two gift motifs. Those that fill a view share `covering`, which crops instead of distorting,
 * while the bezel stretches to its box. Gradients get their ids from useId, so that pictures in
 * one document don't pick up each other's colours. Callers' props are spread after the defaults
 * and can replace them.
 */
import { useId } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, type SvgProps, Text } from 'react-native-svg';
import type { BezelDimensions } from '@/core/records/frameSpecRecords';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_TITLE } from '@/platform/appConfig';
import { GiftBox } from './emptyIllustrations';
import { LumoraMark } from './LumoraLogo';
import { Picture, tone } from './pictureParts';

/**
 * Scales until the view is full and cuts what juts out at the top or equally at both sides, never
 * at the bottom. A 300 by 300 picture in a 640 by 400 view is scaled by 640 / 300 and loses its
 * top 112.5 units, so anything important belongs low and near the middle.
 */
const covering = { width: '100%', height: '100%', preserveAspectRatio: 'xMidYMax slice' } as const;

/** Dawn over a lake: what a frame shows before its first photo. It covers a screen that stands either way. */
export function FrameBackground(props: SvgProps) {
  const sky = useId();
  // The land is painted from far to near, each layer closed along the lower edge, so a nearer one
  // covers the foot of the one behind. Below offset 0.8 the sky keeps its last colour.
  return (
    <Picture size={[300, 300]} {...covering} {...props}>
      <Defs>
        <LinearGradient id={sky} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={color.teal300} />
          <Stop offset="0.5" stopColor={color.teal100} />
          <Stop offset="0.8" stopColor={color.gold200} />
        </LinearGradient>
      </Defs>
      <Rect width={300} height={300} fill={`url(#${sky})`} />
      <Circle cx={182} cy={222} r={46} fill={tone.white} opacity={0.45} />
      <Circle cx={182} cy={222} r={25} fill={tone.sun} />
      <Path d="M0 226c40-30 78-36 116-10s70 30 104 14 56-20 80-10v80H0z" fill={color.teal300} />
      <Path d="M0 258c46-28 92-26 136-8s104 10 164-18v68H0z" fill={tone.water} />
      <Path d="M0 280c60-18 110-12 160-2s92 2 140-14v36H0z" fill={tone.teal} />
    </Picture>
  );
}

/** Lettering of the picture, which exists in these languages only. */
const greetings: Partial<Record<string, string>> = { de: 'Willkommen', fr: 'Bienvenue', ja: 'ようこそ' };

/**
 * Only the first two letters of the code count, so 'de-AT' gives 'Willkommen'. A missing code, or
 * one without an entry such as 'en', gives 'Welcome'. The lookup is case-sensitive.
 */
export function FrameWelcome({ languageCode = '', ...rest }: SvgProps & { languageCode?: string }) {
  return (
    <Picture size={[150, 210]} {...rest}>
      <G transform="translate(53 34)">
        <LumoraMark />
      </G>
      <Text
        x={75}
        y={110}
        textAnchor="middle"
        fontFamily={FONT_FAMILY_TITLE}
        fontSize={22}
        fill={color.teal900}
      >
        {greetings[languageCode.slice(0, 2)] ?? 'Welcome'}
      </Text>
    </Picture>
  );
}

/** A black frame around a window that stays clear. */
export function PlainBezel({ dimensions, ...rest }: SvgProps & { dimensions: Required<BezelDimensions> }) {
  const { width, height, top, bottom, left, right } = dimensions;
  const sheen = useId();
  // The four sides are edge widths, not coordinates. With a size of 1000 by 600 and 50 on each
  // side this gives 'M50 50V550H950V50z'.
  const window = `M${left} ${top}V${height - bottom}H${width - right}V${top}z`;
  // The even-odd rule cuts the window out of the sheet. The highlight and the dark rim set only a
  // stroke, so a fill inherited from Picture would cover the window. The rim's stroke is centred
  // on the edge, so 5 of its 10 units reach into the opening.
  return (
    <Picture size={[width, height]} preserveAspectRatio="none" {...rest}>
      <Defs>
        <LinearGradient id={sheen} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={color.grey700} />
          <Stop offset="1" stopColor={color.grey900} />
        </LinearGradient>
      </Defs>
      <Path d={`M0 0H${width}V${height}H0z${window}`} fill={`url(#${sheen})`} fillRule="evenodd" />
      <Rect
        x={8}
        y={8}
        width={width - 16}
        height={height - 16}
        stroke={tone.white}
        strokeOpacity={0.14}
        strokeWidth={4}
      />
      <Path d={window} stroke={color.black} strokeWidth={10} />
    </Picture>
  );
}

/** Stands for a gift where a frame would show the photo of its model. */
export function GiftThumbPicture(props: SvgProps) {
  // The ground is painted before the box, so that the box stands on it.
  return (
    <Picture size={[120, 90]} {...covering} {...props}>
      <Rect width={120} height={90} fill={color.gold100} />
      <Path d="M0 72c30-7 80-7 120 0v18H0z" fill={tone.sand} />
      <Circle cx={18} cy={24} r={2.5} fill={tone.water} />
      <Circle cx={26} cy={50} r={2} fill={tone.blush} />
      <Circle cx={98} cy={18} r={2.5} fill={tone.blush} />
      <Circle cx={103} cy={46} r={2} fill={tone.sun} />
      <GiftBox x={32} y={16} scale={0.88} />
    </Picture>
  );
}

/** Wrapping paper with a ribbon across one corner; the middle is free for the recipient's name. */
export function GiftWrapping(props: SvgProps) {
  // Both ribbons run at 45 degrees. The upper one lies between x + y = 58 and x + y = 80, and the
  // bow sits at (34.5, 34.5), where x + y = 69 is its middle. Moving the ribbon means moving the
  // bow as well.
  return (
    <Picture size={[280, 210]} {...covering} {...props}>
      <Rect width={280} height={210} fill={color.gold50} />
      <Path d="M0 58 58 0h22L0 80z" fill={tone.water} />
      <Path d="M0 66 66 0h6L0 72z" fill={tone.sun} />
      <Path d="m206 210 74-74v22l-52 52z" fill={tone.water} />
      <Path d="m214 210 66-66v6l-60 60z" fill={tone.sun} />
      <G transform="translate(34.5 34.5) rotate(-45) scale(0.85)">
        <Path d="M-2 2-17 27l9-2 5 8L2 4zM2 2l15 25-9-2-5 8L-2 4z" fill={color.teal800} />
        <Path d="M0 0C-9-17-32-20-32-4S-10 9 0 0zM0 0C9-17 32-20 32-4S10 9 0 0z" fill={tone.teal} />
        <Path d="M-5-1c-7-6-15-8-19-4 4 3 12 4 19 4zM5-1c7-6 15-8 19-4-4 3-12 4-19 4z" fill={color.teal900} />
        <Rect x={-6} y={-7} width={12} height={13} rx={4} fill={tone.sun} />
      </G>
      {sprinkles.map(([x, y, fill]) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={3} fill={fill} />
      ))}
    </Picture>
  );
}

/**
 * May stand below GiftWrapping because it is read only when that renders. All dots lie between the
 * two ribbons, where x + y runs from 80 to 416.
 */
const sprinkles = [
  [138, 22, tone.blush],
  [186, 38, tone.sun],
  [232, 18, tone.water],
  [256, 56, tone.blush],
  [20, 150, tone.sun],
  [50, 188, tone.water],
  [104, 176, tone.blush],
  [160, 192, tone.sun],
] as const;
