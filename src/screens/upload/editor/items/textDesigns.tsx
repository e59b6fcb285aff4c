import type { ReactNode } from 'react';
import { Path, Rect, Text } from 'react-native-svg';
import { lineWidth } from './lineWidth';

/** All lengths are hundredths of the text's size, around its middle. */
interface Line {
  text: string;
  size: number;
  width: number;
  baseline: number;
}

interface Layout {
  lines: Line[];
  width: number;
  height: number;
}

interface Colors {
  ink: string;
  /** Black or white, whichever stands out from the ink. */
  paper: string;
}

interface Design {
  /** From the letters to the edge. */
  padding: readonly [x: number, y: number];
  layOut?: (text: string) => Layout;
  letters: keyof Colors;
  /** Behind the letters. */
  ground?: (size: { width: number; height: number }, colors: Colors) => ReactNode;
  /** How far the ground goes beyond its sides. */
  tails?: number;
  /** Width of an edge around the letters. */
  edge?: number;
}

function oneLine(text: string): Layout {
  const width = lineWidth(text) * 100;
  return { lines: [{ text, size: 100, width, baseline: 36 }], width, height: 100 };
}

const capitals = (text: string) => oneLine(text.toLocaleUpperCase());

/** A word beneath the other, all equally wide; short ones share a line. There is room for larger letters. */
function stacked(text: string): Layout {
  const rows: string[] = [];
  for (const word of text.toLocaleUpperCase().split(/\s+/)) {
    const last = rows.at(-1);
    if (last !== undefined && last.length < 4) rows[rows.length - 1] = `${last} ${word}`;
    else rows.push(word);
  }
  const widths = rows.map(row => Math.max(lineWidth(row), 1));
  const width = (widths.reduce((sum, next) => sum + next, 0) / widths.length) * 150;
  const sizes = widths.map(own => width / own);
  const height = sizes.reduce((sum, size) => sum + size * 0.92, 0);
  let bottom = -height / 2;
  const lines = rows.map((row, index) => {
    const size = sizes[index] ?? 100;
    bottom += size * 0.92;
    return { text: row, size, width, baseline: bottom - size * 0.1 };
  });
  return { lines, width, height };
}

const box = (width: number, height: number) => ({ x: -width / 2, y: -height / 2, width, height });

const designs = {
  outline: { padding: [8, 8], letters: 'ink', edge: 16 },
  banner: {
    padding: [45, 22],
    letters: 'paper',
    ground: ({ width, height }, { ink }) => <Rect {...box(width, height)} rx={height / 2} fill={ink} />,
  },
  bubble: {
    padding: [40, 30],
    letters: 'paper',
    ground: ({ width, height }, { ink }) => (
      <>
        <Rect {...box(width, height)} rx={42} fill={ink} />
        <Path d={`M${-width / 4} ${height / 2 - 4}h52q-6 34-50 46 10-20-2-46z`} fill={ink} />
      </>
    ),
  },
  ribbon: {
    padding: [40, 16],
    tails: 55,
    letters: 'paper',
    ground: ({ width, height }, { ink }) => {
      const [x, y] = [width / 2, height / 2];
      const tail = (side: 1 | -1) =>
        `M${side * (x - 30)} ${y + 22}h${side * 85}l${side * -26} ${-y}l${side * 26} ${-y}h${side * -85}z`;
      const fold = (side: 1 | -1) => `M${side * x} ${y}h${side * -30}v22z`;
      return (
        <>
          <Path d={tail(1) + tail(-1)} fill={ink} />
          <Path d={tail(1) + tail(-1)} fill="#000" fillOpacity={0.22} />
          <Path d={fold(1) + fold(-1)} fill="#000" fillOpacity={0.35} />
          <Rect {...box(width, height)} fill={ink} />
        </>
      );
    },
  },
  label: {
    padding: [50, 34],
    letters: 'ink',
    layOut: capitals,
    ground: ({ width, height }, { ink, paper }) => (
      <>
        <Rect {...box(width, height)} rx={10} fill={paper} />
        <Rect {...box(width - 22, height - 22)} rx={4} fill="none" stroke={ink} strokeWidth={6} />
      </>
    ),
  },
  poster: { padding: [10, 12], letters: 'ink', layOut: stacked, edge: 7 },
} satisfies Record<string, Design>;

export type DesignName = keyof typeof designs;

export const designNames = Object.keys(designs) as DesignName[];

const plain: Design = { padding: [6, 0], letters: 'ink' };

function setText(text: string, name: DesignName | undefined) {
  const design: Design = name ? designs[name] : plain;
  const { lines, width, height } = (design.layOut ?? oneLine)(text.trim());
  const [x, y] = design.padding;
  return { design, lines, width: width + 2 * x, height: height + 2 * y };
}

/** In sizes of the text. */
export function sizeOfText(text: string, name: DesignName | undefined) {
  const {
    width,
    height,
    design: { tails = 0 },
  } = setText(text, name);
  return { width: (width + 2 * tails) / 100, height: height / 100 };
}

/** Part of a drawing: a text of size 100 around its middle. */
export function DesignedText({
  text,
  design: name,
  ...colors
}: Colors & { text: string; design?: DesignName | undefined }) {
  const { design, lines, width, height } = setText(text, name);
  const letters = (paint: object) =>
    lines.map(line => (
      <Text
        key={line.baseline}
        y={line.baseline}
        fontSize={line.size}
        // Browsers make the line as wide as its ground expects; the phones' faces come out near it by themselves.
        textLength={line.width}
        lengthAdjust="spacingAndGlyphs"
        // The system's own face: it has every script, and a browser captures no font of the page.
        fontFamily="sans-serif"
        fontWeight="bold"
        textAnchor="middle"
        {...paint}
      >
        {line.text}
      </Text>
    ));
  return (
    <>
      {design.ground?.({ width, height }, colors)}
      {design.edge &&
        letters({
          fill: colors.paper,
          stroke: colors.paper,
          strokeWidth: design.edge,
          strokeLinejoin: 'round',
        })}
      {letters({ fill: colors[design.letters] })}
    </>
  );
}
