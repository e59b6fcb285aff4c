/*
 * Lays light, colour tints, soft discs or film grain over a rectangle that holds a photo. A table
 * maps each overlay name to a function of that rectangle, and `PhotoOverlay` looks the name up and
 * calls it. The name type and the list of names both come from the table's keys, so one new entry
 * extends all three. The results are bare SVG fragments and need an `Svg` around them.
 */
import { type ReactNode, useId } from 'react';
import { Circle, Defs, G, Path, Pattern, RadialGradient, Rect, Stop } from 'react-native-svg';
import { GRAIN_TILE, grains } from './grains';

export interface PictureArea {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface GlowProps {
  area: PictureArea;
  /** Fractions of the area's sides; the middle may lie outside it. */
  middle: readonly [x: number, y: number];
  reach: number;
  /** From the middle outwards. */
  light: readonly (readonly [color: string, opacity: number])[];
}

/**
 * The gradient keeps SVG's default units, so middle and reach are fractions of the filled
 * rectangle, and on a wide area the glow becomes an ellipse. On an area of 200 by 100 at 0 0, a
 * middle of 1.05, 0.1 lies at 210, 10. Stops are spread evenly, three of them at 0, 0.5 and 1, so
 * `light` needs at least two entries: a single one would divide zero by zero. Colour and opacity
 * together form the key, so no pair may repeat within one light.
 */
function Glow({ area, middle: [cx, cy], reach, light }: GlowProps) {
  const id = useId();
  return (
    <>
      <Defs>
        <RadialGradient id={id} cx={cx} cy={cy} r={reach}>
          {light.map(([color, opacity], index) => (
            <Stop
              key={`${color} ${opacity}`}
              offset={index / (light.length - 1)}
              stopColor={color}
              stopOpacity={opacity}
            />
          ))}
        </RadialGradient>
      </Defs>
      <Rect {...area} fill={`url(#${id})`} />
    </>
  );
}

/**
 * Left and top as fractions of the sides, radius as a fraction of the shorter side, colour. Left
 * and top also form the React key, so two discs may not share both.
 */
const discs = [
  [0.08, 0.2, 0.11, '#FFE9B0'],
  [0.24, 0.07, 0.07, '#FFC7A0'],
  [0.19, 0.36, 0.05, '#FFF4DA'],
  [0.9, 0.12, 0.13, '#FFD9A8'],
  [0.76, 0.05, 0.05, '#FFF4DA'],
  [0.95, 0.38, 0.07, '#FFC7A0'],
  [0.82, 0.28, 0.04, '#FFE9B0'],
  [0.05, 0.62, 0.06, '#FFD9A8'],
  [0.12, 0.9, 0.12, '#FFC7A0'],
  [0.3, 0.97, 0.06, '#FFE9B0'],
  [0.93, 0.72, 0.05, '#FFF4DA'],
  [0.86, 0.93, 0.12, '#FFE9B0'],
  [0.66, 0.98, 0.06, '#FFC7A0'],
] as const;

function Grain({ area }: { area: PictureArea }) {
  const id = useId();
  // On a thumbnail nobody could see specks as fine as those on the photo.
  const side = Math.max(Math.min(area.width, area.height) / 10, 20);
  return grains.map(({ d, fill, scale }) => {
    // Android cuts the fraction off.
    const size = Math.round(side * scale);
    // The scale is both the key and the end of the pattern's id, so it has to differ between the
    // entries of `grains`. The view box fits a whole tile into `size` units, which makes the
    // specks grow and shrink with it. An area of 400 by 300 starts from 30 units, one of 100 by 80
    // from the minimum of 20 instead of 8.
    return (
      <G key={scale}>
        <Defs>
          <Pattern
            id={`${id}${scale}`}
            patternUnits="userSpaceOnUse"
            width={size}
            height={size}
            viewBox={`0 0 ${GRAIN_TILE} ${GRAIN_TILE}`}
          >
            <Path d={d} fill={fill} fillOpacity={0.08} />
          </Pattern>
        </Defs>
        <Rect {...area} fill={`url(#${id}${scale})`} />
      </G>
    );
  });
}

const drawings = {
  // Both middles lie outside the area, so only a part of each glow falls in from the edge. Ending
  // on opacity 0 avoids a visible rim at the reach.
  sunlight: area => (
    <>
      <Glow
        area={area}
        middle={[1.05, 0.1]}
        reach={0.95}
        light={[
          ['#FFE08A', 0.85],
          ['#FF8A3C', 0.5],
          ['#FF5A2C', 0],
        ]}
      />
      <Glow
        area={area}
        middle={[0.95, 1.1]}
        reach={0.6}
        light={[
          ['#FFB347', 0.5],
          ['#FF5A2C', 0],
        ]}
      />
    </>
  ),
  dawn: area => (
    <>
      <Glow
        area={area}
        middle={[-0.05, 0]}
        reach={0.9}
        light={[
          ['#FF8FB8', 0.75],
          ['#C06BE0', 0.4],
          ['#7A5BE0', 0],
        ]}
      />
      <Glow
        area={area}
        middle={[1.05, 1]}
        reach={0.8}
        light={[
          ['#FFC08A', 0.6],
          ['#FF7A7A', 0],
        ]}
      />
    </>
  ),
  // The radius follows the shorter side alone, which keeps the discs round on any format. On 200
  // by 100 at 0 0, the first disc has its middle at 16, 20 and a radius of 11. Discs near an edge
  // extend past the area; cutting them off is left to the surrounding drawing.
  bokeh: ({ x, y, width, height }) =>
    discs.map(([left, top, r, fill]) => (
      <Circle
        key={`${left} ${top}`}
        cx={x + left * width}
        cy={y + top * height}
        r={r * Math.min(width, height)}
        fill={fill}
        fillOpacity={0.4}
      />
    )),
  grain: area => <Grain area={area} />,
  // Four stops stand at 0, 1/3, 2/3 and 1 of the reach. The middle of a side is 0.5 / 0.75 = 2/3
  // of the way out and gets 0.2; a corner, at about 0.94, gets roughly 0.66.
  vignette: area => (
    <Glow
      area={area}
      middle={[0.5, 0.5]}
      reach={0.75}
      light={[
        ['#000', 0],
        ['#000', 0.02],
        ['#000', 0.2],
        ['#000', 0.75],
      ]}
    />
  ),
  // An even tint comes first. The glow above it brightens the middle, vanishes at half its reach
  // and turns brown towards the corners.
  faded: area => (
    <>
      <Rect {...area} fill="#E9C99B" fillOpacity={0.28} />
      <Glow
        area={area}
        middle={[0.5, 0.5]}
        reach={0.8}
        light={[
          ['#FFF3D6', 0.22],
          ['#6B4A2B', 0],
          ['#6B4A2B', 0.4],
        ]}
      />
    </>
  ),
} satisfies Record<string, (area: PictureArea) => ReactNode>;

export type OverlayName = keyof typeof drawings;

/**
 * `Object.keys` is typed as plain strings; the cast holds because the table is a literal with no
 * further keys. The list follows the order of the entries above.
 */
export const overlayNames = Object.keys(drawings) as OverlayName[];

/** Part of a drawing: light or film grain over a photo. */
export const PhotoOverlay = ({ name, area }: { name: OverlayName; area: PictureArea }) =>
  drawings[name](area);
