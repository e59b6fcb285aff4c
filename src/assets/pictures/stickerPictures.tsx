/*
 * Keeps a set of sticker shapes as ready-made elements under their names and renders a chosen one
 * with a white border, as if cut out of paper. The border comes from drawing the same shape twice,
 * first with a wide white line and then plainly on top. Shapes are centred on 0 0, so whoever uses
 * one moves it into place inside an `Svg`. The name type and the list of names follow from the
 * table.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { tone } from './pictureParts';

const coral = '#E79C8B';
/**
 * Also a key in the rainbow below, where every stripe is identified by its colour; it must not
 * equal one of the tones listed beside it.
 */
const violet = '#A685C9';
/**
 * Spread on lines that also set a stroke and a width. Those override what a group hands down, so
 * such lines keep their colour in both passes of `StickerPicture` and get no white edge.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Each around its own middle, 84 by 84 at most. What has no stroke of its own gets the white edge. */
const drawings = {
  heart: (
    <>
      <Path d="M0 37C-52 5-41-35-19-35c9 0 16 6 19 13 3-7 10-13 19-13 22 0 33 40-19 72z" fill={tone.red} />
      <Path d="M-29-14c0-7 4-11 10-11" stroke={tone.blush} strokeWidth={5} {...round} />
    </>
  ),
  star: (
    <>
      <Path
        d="M0-40L11.8-15.2 39-11.6 19.1 7.2 23.5 34.4 0 21.4-23.5 34.4-19.1 7.2-39-11.6-11.8-15.2z"
        fill={tone.sun}
      />
      <Path d="M-23-7l11-1.5L-7-19" stroke={tone.white} strokeWidth={4} opacity={0.7} {...round} />
    </>
  ),
  sun: (
    <>
      {[0, 45, 90, 135, 180, 225, 270, 315].map(angle => (
        <Path key={angle} d="M-9-24L0-41L9-24z" fill="#EE9A4D" transform={`rotate(${angle})`} />
      ))}
      <Circle r={25} fill={tone.sun} />
      <Circle cx={-8} cy={-4} r={2.6} fill={tone.slate} />
      <Circle cx={8} cy={-4} r={2.6} fill={tone.slate} />
      <Path d="M-9 6c4 7 14 7 18 0" stroke={tone.slate} strokeWidth={3} {...round} />
    </>
  ),
  rainbow: (
    <>
      {[tone.red, tone.sun, tone.water, violet, tone.haze].map((fill, index) => {
        // Gives 38, 31, 24, 17 and 10. Each half disc covers the inside of the one before and
        // leaves a stripe 7 wide, so the list has to run from the outermost colour to the
        // innermost. A sixth colour would leave a radius of only 3.
        const r = 38 - index * 7;
        // Half a circle over a flat base at y 18. For 38 the arc starts at -38, goes 76 to the
        // right and is closed by a straight line; the two clouds are painted afterwards and hide
        // the ends of the base.
        return <Path key={fill} d={`M${-r} 18a${r} ${r} 0 0 1 ${2 * r} 0z`} fill={fill} />;
      })}
      {[-23, 23].map(x => (
        <Path
          key={x}
          d="M-12 9a8 8 0 0 1-1-16 11 11 0 0 1 20-2 9 9 0 0 1 4 18z"
          fill={tone.haze}
          transform={`translate(${x} 18)`}
        />
      ))}
    </>
  ),
  flower: (
    <>
      {[0, 60, 120, 180, 240, 300].map(angle => (
        <Ellipse key={angle} cy={-24} rx={13} ry={16} fill={coral} transform={`rotate(${angle})`} />
      ))}
      <Circle r={13} fill={tone.sun} />
    </>
  ),
  cake: (
    <>
      {[-18, 0, 18].map(x => (
        <G key={x} transform={`translate(${x} 0)`}>
          <Rect x={-3} y={-22} width={6} height={18} rx={2} fill={tone.teal} />
          <Path d="M0-39c4 5 5 7 5 10a5 5 0 0 1-10 0c0-3 1-5 5-10z" fill={tone.sun} />
        </G>
      ))}
      <Rect x={-32} y={-8} width={64} height={40} rx={6} fill={coral} />
      <Path
        d="M-26-8h52a6 6 0 0 1 6 6v7a8 8 0 0 1-16 0 8 8 0 0 1-16 0 8 8 0 0 1-16 0 8 8 0 0 1-16 0v-7a6 6 0 0 1 6-6z"
        fill={tone.sand}
      />
      <Rect x={-39} y={30} width={78} height={7} rx={3.5} fill={tone.water} />
    </>
  ),
  balloons: (
    <>
      <Path d="M-19 6Q-14 26 0 40M19 4Q14 26 0 40M0-2V40" stroke={tone.slate} strokeWidth={2} {...round} />
      <Path d="M-20-28c12 0 16 10 15 18S-12 10-18 10s-16-10-17-20 3-18 15-18z" fill={tone.water} />
      <Path d="M20-30c12 0 16 10 15 19S26 9 19 9 5-1 5-11s3-19 15-19z" fill={tone.sun} />
      <Path d="M0-41c13 0 17 11 16 20S7 3 0 3s-15-15-16-24 3-20 16-20z" fill={tone.red} />
      <Path d="M-8-24c0-6 3-9 7-10" stroke={tone.blush} strokeWidth={3.5} {...round} />
    </>
  ),
  gift: (
    <>
      <Path d="M0-15c-6-20-30-28-30-13 0 10 16 13 30 13 14 0 30-3 30-13 0-15-24-7-30 13z" fill={coral} />
      <Rect x={-30} y={-6} width={60} height={43} rx={5} fill={tone.water} />
      <Rect x={-36} y={-16} width={72} height={15} rx={4} fill={tone.teal} />
      <Rect x={-6} y={-16} width={12} height={53} fill={coral} />
    </>
  ),
  hat: (
    <>
      <Path d="M0-30L31 32q-31 11-62 0z" fill={violet} />
      <Path d="M-8-14q8 4 16 0l6 12q-14 6-28 0zM-19 8q19 8 38 0l6 12q-25 8-50 0z" fill={tone.sun} />
      <Circle cy={-32} r={9} fill={tone.red} />
    </>
  ),
  crown: (
    <>
      <Path d="M-33 30l-7-48 21 20L0-32l19 34 21-20-7 48z" fill={tone.sun} />
      <Path d="M-30 22h60" stroke={tone.wood} strokeWidth={4} {...round} />
      <Circle cy={8} r={5} fill={tone.red} />
      <Circle cx={-19} cy={11} r={4} fill={tone.teal} />
      <Circle cx={19} cy={11} r={4} fill={tone.teal} />
    </>
  ),
  sunglasses: (
    <>
      <Path
        d="M-40-16h80a3 3 0 0 1 3 3c0 20-6 31-20 31C10 18 5 9 4-4h-8C-5 9-10 18-23 18c-14 0-20-11-20-31a3 3 0 0 1 3-3z"
        fill={tone.slate}
      />
      <Path d="M-33-6l8 14M-24-6l6 10M15-6l8 14M24-6l6 10" stroke={tone.water} strokeWidth={3} {...round} />
    </>
  ),
  paw: (
    <>
      <Path d="M0-2c12 0 26 15 26 26 0 12-14 12-26 9-12 3-26 3-26-9C-26 13-12-2 0-2z" fill={tone.wood} />
      <Ellipse cx={-30} cy={-4} rx={8} ry={11} fill={tone.wood} transform="rotate(-24 -30 -4)" />
      <Ellipse cx={-12} cy={-22} rx={9} ry={13} fill={tone.wood} transform="rotate(-8 -12 -22)" />
      <Ellipse cx={12} cy={-22} rx={9} ry={13} fill={tone.wood} transform="rotate(8 12 -22)" />
      <Ellipse cx={30} cy={-4} rx={8} ry={11} fill={tone.wood} transform="rotate(24 30 -4)" />
    </>
  ),
} satisfies Record<string, ReactNode>;

/**
 * Taken from the keys, so a misspelt name fails when types are checked and a new drawing needs no
 * second entry.
 */
export type StickerName = keyof typeof drawings;

/**
 * Follows the order in which the drawings are written, so moving an entry moves it in every list
 * built from this. The cast is needed because `Object.keys` promises no more than strings.
 */
export const stickerNames = Object.keys(drawings) as StickerName[];

/** Part of a drawing: a sticker cut out with a white edge, around the middle of 100 by 100. */
export function StickerPicture({ name }: { name: StickerName }) {
  // The first pass lends its white stroke to parts that set none. A stroke of 13 lies half outside
  // the outline, so 84 grows to 97 and still fits into 100. The other half would eat 6.5 into the
  // shape, and white lines would show where parts overlap; the second pass paints over both. Round
  // joins keep sharp tips, such as those of the star, from growing spikes. The outer `fill="none"`
  // keeps open lines such as the sun's smile from being filled black, SVG's default.
  return (
    <G fill="none">
      <G stroke={tone.white} strokeWidth={13} strokeLinejoin="round">
        {drawings[name]}
      </G>
      {drawings[name]}
    </G>
  );
}
