/*
 * Draws decorative borders over the edges of a photo. PhotoBorder looks up a drawing by name and
 * hands it the area and a unit taken from the shorter side, so a border keeps its proportions at
 * any photo size. The drawings combine Mat, a filled band with an opening, and Line, a thin
 * outline. They return bare shapes, so they need an SVG around them.
 */
import type { ReactNode } from 'react';
import { G, Path, Rect } from 'react-native-svg';
import type { PictureArea } from './photoOverlays';
import { tone } from './pictureParts';

interface Sides {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

const even = (width: number): Sides => ({ left: width, top: width, right: width, bottom: width });

/** What lies between the area's edge and an opening with round corners. */
function Mat({
  area,
  sides,
  radius = 0,
  fill,
}: {
  area: PictureArea;
  sides: Sides;
  radius?: number;
  fill: string;
}) {
  // Only the straight part between the corners. For 'rounded' on 1000 by 800 the unit is 8, the
  // sides 32 and the radius 64, which leaves 1000 - 64 - 128 = 808. Sides and radius must leave
  // this above zero.
  const width = area.width - sides.left - sides.right - 2 * radius;
  const height = area.height - sides.top - sides.bottom - 2 * radius;
  const corner = (x: number, y: number) => `a${radius} ${radius} 0 0 0 ${x} ${y}`;
  const outer = `M${area.x} ${area.y}h${area.width}v${area.height}h${-area.width}z`;
  // Starts below the upper left corner and runs down, right, up and back. With a radius of 0 the
  // arcs have no length and the corners are square.
  const opening = [
    `M${area.x + sides.left} ${area.y + sides.top + radius}v${height}`,
    `${corner(radius, radius)}h${width}${corner(radius, -radius)}v${-height}`,
    `${corner(-radius, -radius)}h${-width}${corner(-radius, radius)}z`,
  ];
  return <Path d={outer + opening.join('')} fill={fill} fillRule="evenodd" />;
}

/** A line that keeps the same distance from all sides. */
function Line({
  area,
  inset,
  width,
  color,
}: {
  area: PictureArea;
  inset: number;
  width: number;
  color: string;
}) {
  // The stroke is centred on the inset: 5 with a width of 0.9 covers 4.55 to 5.45.
  return (
    <Rect
      x={area.x + inset}
      y={area.y + inset}
      width={area.width - 2 * inset}
      height={area.height - 2 * inset}
      fill="none"
      stroke={color}
      strokeWidth={width}
    />
  );
}

/** `unit` is a hundredth of the area's shorter side. */
const drawings = {
  white: (area, unit) => <Mat area={area} sides={even(5 * unit)} fill={tone.white} />,
  rounded: (area, unit) => <Mat area={area} sides={even(4 * unit)} radius={8 * unit} fill={tone.white} />,
  // `bottom` follows the spread and replaces the even value, which gives the wide lower edge.
  print: (area, unit) => <Mat area={area} sides={{ ...even(5 * unit), bottom: 17 * unit }} fill="#FBF9F4" />,
  line: (area, unit) => <Line area={area} inset={5 * unit} width={0.9 * unit} color={tone.white} />,
  // The dark mat covers the outer 3 units of the white one, so white shows from 3 to 9. The line
  // marks the edge of the opening.
  gallery: (area, unit) => (
    <G>
      <Mat area={area} sides={even(9 * unit)} fill={tone.white} />
      <Mat area={area} sides={even(3 * unit)} fill="#20242A" />
      <Line area={area} inset={9 * unit} width={0.4 * unit} color={tone.line} />
    </G>
  ),
  // The inner line covers 5.8 to 7 and so ends exactly at the opening.
  wood: (area, unit) => (
    <G>
      <Mat area={area} sides={even(7 * unit)} fill={tone.wood} />
      <Line area={area} inset={1.2 * unit} width={0.8 * unit} color="#DDA568" />
      <Line area={area} inset={6.4 * unit} width={1.2 * unit} color="#9A6431" />
    </G>
  ),
} satisfies Record<string, (area: PictureArea, unit: number) => ReactNode>;

export type BorderName = keyof typeof drawings;

/**
 * Keeps the order in which `drawings` lists them. A new entry there extends both this list and the
 * type.
 */
export const borderNames = Object.keys(drawings) as BorderName[];

/** Part of a drawing: a frame that covers the edges of a photo. */
export const PhotoBorder = ({ name, area }: { name: BorderName; area: PictureArea }) =>
  drawings[name](area, Math.min(area.width, area.height) / 100);
