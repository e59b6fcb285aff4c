type Point = readonly [x: number, y: number];

interface Contour {
  start: Point;
  /** Each segment's control points followed by its end. */
  segments: Point[][];
}

function parse(path: string): Contour[] {
  const contours: Contour[] = [];
  for (const [, command, numbers = ''] of path.matchAll(/([MLQCZ])([^MLQCZ]*)/g)) {
    const values = (numbers.match(/-?[\d.]+(?:e-?\d+)?/g) ?? []).map(Number);
    const points = values.flatMap((x, i): Point[] => (i % 2 ? [] : [[x, values[i + 1] ?? 0]]));
    const [start] = points;
    if (command === 'M' && start) contours.push({ start, segments: [] });
    else if (command !== 'Z') contours.at(-1)?.segments.push(points);
  }
  return contours.filter(contour => contour.segments.length > 0);
}

const polygon = ({ start, segments }: Contour): Point[] => [start, ...segments.flat()];

const edges = (points: Point[]): [Point, Point][] =>
  points.map((point, index) => [point, points[(index + 1) % points.length] ?? point]);

const signedArea = (contour: Contour) =>
  edges(polygon(contour)).reduce((area, [[x1, y1], [x2, y2]]) => area + x1 * y2 - x2 * y1, 0);

function contains(contour: Contour, [x, y]: Point): boolean {
  return edges(polygon(contour)).reduce((inside, [[x1, y1], [x2, y2]]) => {
    const crosses = y1 > y !== y2 > y && x < ((x2 - x1) * (y - y1)) / (y2 - y1) + x1;
    return crosses ? !inside : inside;
  }, false);
}

function reverse({ start, segments }: Contour): Contour {
  const points = [[start], ...segments];
  const ends = points.map(segment => segment.at(-1) ?? start);
  return {
    start: ends.at(-1) ?? start,
    segments: segments
      .map((segment, index) => [...segment.slice(0, -1).reverse(), ends[index] ?? start])
      .reverse(),
  };
}

const write = ({ start, segments }: Contour) =>
  `M${start.join(' ')}${segments.map(points => `${' LQC'[points.length]}${points.flat().join(' ')}`).join('')}Z`;

/** Fonts fill by winding, so holes must run against the contour around them. */
export function windContours(path: string): string {
  const contours = parse(path);
  return contours
    .map(contour => {
      const depth = contours.filter(other => other !== contour && contains(other, contour.start)).length;
      const wanted = depth % 2 === 0;
      return write(signedArea(contour) > 0 === wanted ? contour : reverse(contour));
    })
    .join('');
}
