/*
 * Supplies the building blocks of the illustrations: an `Svg` root with a fixed coordinate system,
 * and shapes to be nested inside it. Each placed shape is drawn in small coordinates of its own
 * and then moved, turned and scaled by a transform on its group. Paint order is markup order, so
 * whatever comes later covers what came before. The root switches filling off, so a shape without
 * a fill or stroke of its own, or one inherited from a group, stays invisible.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '@/kit/theme/colorPalette';

/** The few tones that all pictures share. */
export const tone = {
  teal: color.teal700,
  water: color.teal400,
  sky: color.teal200,
  haze: color.teal100,
  sun: '#F2C14E',
  sand: color.gold200,
  blush: '#FFCCC0',
  slate: color.grey600,
  wood: '#C98A4B',
  line: color.mistBlue03,
  white: color.white,
  red: color.red,
};

interface PictureProps extends SvgProps {
  /**
   * Serves as the coordinate system and as the default display size. A `width` or `height` among
   * the other props changes only the display size; the drawing scales along.
   */
  size: readonly [width: number, height: number];
  children: ReactNode;
}

/** A drawing in its own size, unless the caller gives another. A screen reader passes it over unless it has a name. */
export function Picture({ size: [width, height], children, ...rest }: PictureProps) {
  // The order of the props matters. `rest` follows the defaults, so a caller's width, view box or
  // `aria-hidden` wins. `style` follows `rest` because it merges both styles; placed before it, a
  // caller's style would replace the array and lose `flexShrink`.
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${width} ${height}`}
      fill="none"
      aria-hidden={!rest.accessibilityLabel}
      {...rest}
      // As on a phone; in a browser a drawing beside a long text would be squeezed.
      style={[styles.whole, rest.style]}
    >
      {children}
    </Svg>
  );
}

const styles = StyleSheet.create({ whole: { flexShrink: 0 } });

interface Placed {
  x: number;
  y: number;
  scale?: number;
  /** Degrees clockwise. */
  angle?: number;
}

/**
 * SVG applies such a list from right to left: scale, then turn around the shape's own origin, then
 * move. With x 25, y 24 and scale 1.1, the point 10, 0 ends at 36, 24. A turn therefore swings a
 * shape around its 0 0, not around its middle.
 */
const place = ({ x, y, scale = 1, angle = 0 }: Placed) =>
  `translate(${x} ${y}) rotate(${angle}) scale(${scale})`;

/** The soft patch behind a drawing of 120 by 120. */
export function Backdrop({ fill = tone.haze }: { fill?: string }) {
  return <Path d="M61 6c30-2 53 20 53 51 0 34-23 57-56 56C27 112 5 89 7 58 8 29 31 8 61 6z" fill={fill} />;
}

/**
 * Each mood fills the same four roles, which `Landscape` reads by name. A new entry widens `Mood`
 * by itself.
 */
const moods = {
  day: { sky: tone.sky, sun: tone.sun, far: tone.water, near: tone.teal },
  evening: { sky: tone.blush, sun: tone.sun, far: '#E79C8B', near: tone.slate },
  morning: { sky: tone.sand, sun: tone.white, far: tone.water, near: tone.teal },
};

export type Mood = keyof typeof moods;

/** Sun and hills, 60 by 44. */
export function Landscape({ mood = 'day', ...at }: Placed & { mood?: Mood }) {
  // An undefined mood, as `PhotoCard` hands on when it got none, falls back to the day.
  const { sky, sun, far, near } = moods[mood];
  return (
    <G transform={place(at)}>
      <Rect width={60} height={44} rx={3} fill={sky} />
      <Circle cx={43} cy={13} r={6} fill={sun} />
      <Path d="M0 31c8-12 17-14 26-5s19 5 34-5v20a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3z" fill={far} />
      <Path d="M0 38c13-9 24-7 33-2s18 2 27-4v9a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3z" fill={near} />
    </G>
  );
}

/** A print with a white border, 68 by 52, turned around its own middle. */
export function PhotoCard({
  mood,
  children,
  x,
  y,
  scale = 1,
  angle = 0,
}: Placed & { mood?: Mood; children?: ReactNode }) {
  // The turn is around 34 26, half of 68 by 52, where `place` would swing the card around its
  // corner. So x and y give the top left corner of the card before it is turned. The default
  // landscape of 60 by 44 at 4 4 leaves a border of 4 on every side. Children replace that
  // landscape, and then `mood` has no effect.
  return (
    <G transform={`translate(${x} ${y}) scale(${scale}) rotate(${angle} 34 26)`}>
      <Rect y={2} width={68} height={52} rx={6} fill={tone.slate} opacity={0.12} />
      <Rect width={68} height={52} rx={6} fill={tone.white} />
      {children ?? <Landscape x={4} y={4} mood={mood} />}
    </G>
  );
}

interface PersonProps extends Placed {
  shirt?: string;
  hair?: string;
  longHair?: boolean;
}

/**
 * The coordinates belong to the head in `Person`, whose middle is at 20 13; moving the head means
 * moving these too.
 */
function Face() {
  return (
    <>
      <Circle cx={15.4} cy={16} r={1.3} fill="#F0A594" opacity={0.6} />
      <Circle cx={24.6} cy={16} r={1.3} fill="#F0A594" opacity={0.6} />
      <Circle cx={17.1} cy={13.4} r={0.75} fill="#3F4650" />
      <Circle cx={22.9} cy={13.4} r={0.75} fill="#3F4650" />
      <Path d="M18 16.6c1 1.4 3 1.4 4 0" stroke="#3F4650" strokeWidth={0.6} strokeLinecap="round" />
    </>
  );
}

/** Head and shoulders, 40 by 40. */
export function Person({ shirt = tone.teal, hair = tone.slate, longHair = false, ...at }: PersonProps) {
  // Painted from back to front: long hair behind everything, then shirt, neck, head and face, and
  // the fringe last. Drawn later, the long hair would cover the face.
  return (
    <G transform={place(at)}>
      {longHair && <Path d="M11 14C9 1 31 1 29 14c0 6 2 9 1 14H10c-1-5 1-8 1-14z" fill={hair} />}
      <Path d="M3 40c0-11 7-16.5 14-17h6c7 .5 14 6 14 17z" fill={shirt} />
      <Path d="M16.5 18h7v4.5a3.5 3.5 0 0 1-7 0z" fill="#F0A594" />
      <Circle cx={20} cy={13} r={7.5} fill={tone.blush} />
      <Face />
      <Path
        d="M12 13.5C10.5 5 16 3 21 3.5c6-.5 9 4 7.5 10-1.5-3.5-4-5-9-4.8-4 .2-6.5 1.8-7.5 4.8z"
        fill={hair}
      />
    </G>
  );
}

/** The product, 84 by 60. */
export function PhotoFrame({
  bezel = tone.wood,
  children,
  ...at
}: Placed & { bezel?: string; children?: ReactNode }) {
  // The default landscape sits in the middle, with 12 left over at each side and 8 above and
  // below. Children take its place and use the frame's own coordinates, where the white sheet runs
  // from 5 5 to 79 55.
  return (
    <G transform={place(at)}>
      <Rect width={84} height={60} rx={4} fill={bezel} />
      <Rect x={5} y={5} width={74} height={50} rx={1.5} fill={tone.white} />
      {children ?? <Landscape x={12} y={8} />}
    </G>
  );
}

/** A round mark in the corner of a drawing, 28 across, around its middle. */
export function Badge({
  children,
  fill = tone.teal,
  ...at
}: Placed & { children: ReactNode; fill?: string }) {
  // The inner group hands a white rounded line to the children, so a bare path is enough for a
  // mark. A child that should be filled instead has to cancel the stroke width. The radii of 14
  // and 11.5 leave a white rim of 2.5.
  return (
    <G transform={place(at)}>
      <Circle r={14} fill={tone.white} />
      <Circle r={11.5} fill={fill} />
      <G stroke={tone.white} strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round">
        {children}
      </G>
    </G>
  );
}

/**
 * Positions for a drawing of 120 by 120, close to its edges so that the middle stays free.
 */
const confetti = [
  [14, 30, tone.sun],
  [24, 14, tone.teal],
  [98, 18, tone.blush],
  [108, 36, tone.sun],
  [104, 92, tone.teal],
  [16, 88, tone.blush],
] as const;

export function Confetti() {
  return confetti.map(([x, y, fill]) => <Circle key={`${x} ${y}`} cx={x} cy={y} r={2.5} fill={fill} />);
}

/** A pot with leaves; its foot stands at the given point. */
export function Plant(at: Placed) {
  // Everything grows upwards from 0 0 into negative y, so a change of scale leaves the foot where
  // it stands.
  return (
    <G transform={place(at)}>
      <Path d="M0-12C-1-22-9-24-11-33c8 1 12 8 11 21zM0-12c1-9 8-12 10-19-8 1-11 8-10 19z" fill={tone.teal} />
      <Path d="M0-12c-3-10-1-20 1-28 4 9 4 18-1 28z" fill={tone.water} />
      <Path d="M-8-13H8L6 0H-6z" fill="#E79C8B" />
    </G>
  );
}
