/*
 * Small helpers that return SVG as strings, from single shapes up to clouds, mountain lines and
 * trees. Painters join these strings back to front, while gradients, filters and masks go through
 * canvas.define and are referred to by the url it returns. Randomness comes from canvas.random,
 * one sequence for the whole drawing, so adding, removing or reordering a call changes everything
 * drawn after it.
 */
import type { SceneKind } from '../scenes';

/** One drawing in progress: its size in drawing units, its own random numbers and the shared definitions. */
export interface Canvas {
  width: number;
  height: number;
  random: () => number;
  /** Adds a gradient or filter and returns how to refer to it. */
  define: (element: (id: string) => string) => string;
}

/**
 * Returns the inner elements without the svg tag; what it defines on the canvas is kept apart from
 * them.
 */
export type Painter = (canvas: Canvas, variation: number) => string;
export type Painters = Record<SceneKind, Painter>;

/** The same numbers for the same seed, so a scene looks alike at every size. */
export function randomFrom(seed: number) {
  // Adding 1 keeps seed 0 from starting at state 0. The start may exceed 32 bits; the first call
  // wraps it.
  let state = (seed + 1) * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // The unsigned shift makes the value non-negative, and dividing by 2 to the power of 32 keeps
    // it at 0 or above and below 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

/**
 * Uses up one random number; low can occur, high is the limit.
 */
export const between = ({ random }: Canvas, low: number, high: number) => low + random() * (high - low);

/**
 * Wraps around, so index 7 in a list of five gives the item at 2. The list must not be empty and
 * the index must be whole and not negative.
 */
export const pick = <T>(list: readonly T[], index: number) => list[index % list.length] as T;

/**
 * A fractional count is rounded, and the calls run in order, which keeps the random sequence
 * reproducible.
 */
export const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: Math.round(count) }, (_, index) => draw(index)).join('');

export const round = (value: number) => Math.round(value * 10) / 10;

/**
 * Both colours must be written with six hex digits. Share 0 gives the first, 1 the second; black
 * and white at 0.5 give 127.5 per channel, rounded to 128, so "#808080".
 */
export function mix(one: string, other: string, share: number) {
  const channel = (colour: string, index: number) =>
    Number.parseInt(colour.slice(1 + index * 2, 3 + index * 2), 16);
  const mixed = [0, 1, 2].map(index =>
    Math.round(channel(one, index) * (1 - share) + channel(other, index) * share)
      .toString(16)
      .padStart(2, '0'),
  );
  return `#${mixed.join('')}`;
}

/**
 * Spreads the colours evenly: three stand at 0, 50 and 100 percent. It needs at least two, since
 * the position is divided by the count less one.
 */
const stopsOf = (colours: string[]) =>
  colours
    .map((colour, index) => {
      const [tone = '', opacity = '1'] = colour.split('/');
      return `<stop offset="${round((index / (colours.length - 1)) * 100)}%" stop-color="${tone}" stop-opacity="${opacity}"/>`;
    })
    .join('');

/** A gradient from top to bottom; "#ffffff/0.5" is a half transparent colour. */
export const shade = (canvas: Canvas, colours: string[], direction = 'x1="0" y1="0" x2="0" y2="1"') =>
  canvas.define(id => `<linearGradient id="${id}" ${direction}>${stopsOf(colours)}</linearGradient>`);

/**
 * The first colour is at the centre and the last at the rim of the shape that is filled.
 */
export const glow = (canvas: Canvas, colours: string[]) =>
  canvas.define(id => `<radialGradient id="${id}">${stopsOf(colours)}</radialGradient>`);

/**
 * The filter area reaches half the shape's size beyond each side, so that the soft edge is not cut
 * off.
 */
export const blur = (canvas: Canvas, amount: number, vertical = amount) =>
  canvas.define(
    id =>
      `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${amount} ${vertical}"/></filter>`,
  );

/**
 * Coordinates are rounded to one decimal here, so callers can pass raw results; more takes further
 * attributes as text.
 */
export const box = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" fill="${fill}" ${more}/>`;

export const dot = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" fill="${fill}" ${more}/>`;

export const oval = (x: number, y: number, across: number, up: number, fill: string, more = '') =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(across)}" ry="${round(up)}" fill="${fill}" ${more}/>`;

export const sky = (canvas: Canvas, colours: string[]) =>
  box(0, 0, canvas.width, canvas.height, shade(canvas, colours));

export function sun(canvas: Canvas, x: number, y: number, radius: number, colour: string) {
  // The opacity is appended to the colour, so it must come without one. The halo is seven times as
  // wide as the disc and ends fully transparent, which hides its edge.
  const halo = glow(canvas, [`${colour}/0.85`, `${colour}/0.28`, `${colour}/0.08`, `${colour}/0`]);
  return dot(x, y, radius * 7, halo) + dot(x, y, radius, mix(colour, '#ffffff', 0.6));
}

/** Clouds out of noise, dense at the top of their band and gone at its ends. */
export function clouds(canvas: Canvas, top: number, height: number, colour: string, cover = 0.5) {
  const seed = Math.floor(canvas.random() * 900);
  // The filter matrix takes channels from 0 to 1, not 0 to 255.
  const [red, green, blue] = [1, 3, 5].map(at => Number.parseInt(colour.slice(at, at + 2), 16) / 255);
  // The matrix paints every pixel in the given colour and makes alpha from the noise: 3.2 times
  // its red value plus an offset. A cover of 0.5 gives the offset -1.5, so noise of 0.5 ends at
  // 0.1; more cover raises the offset and thickens the clouds.
  const filter = canvas.define(
    id => `<filter id="${id}" x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB">
<feTurbulence type="fractalNoise" baseFrequency="0.0035 0.011" numOctaves="5" seed="${seed}"/>
<feColorMatrix values="0 0 0 0 ${red} 0 0 0 0 ${green} 0 0 0 0 ${blue} 3.2 0 0 0 ${round(-2.1 + cover * 1.2)}"/></filter>`,
  );
  // Used as a mask, this hides the upper and lower edge of the band and shows its middle in full.
  const fade = shade(canvas, ['#ffffff/0', '#ffffff/1', '#ffffff/0']);
  const mask = canvas.define(id => `<mask id="${id}">${box(0, top, canvas.width, height, fade)}</mask>`);
  return `<g mask="${mask}">${box(0, top, canvas.width, height, '#fff', `filter="${filter}"`)}</g>`;
}

/** Heights of a mountain line by halving: rough where mountains are, smooth for hills. */
export function skyline(
  { random }: Canvas,
  level: number,
  relief: number,
  roughness: number,
  steps = 7,
): number[] {
  let heights = [level + (random() - 0.5) * relief, level + (random() - 0.5) * relief];
  let spread = relief;
  // Each step puts a point between all neighbours: 2 heights become 3, 5, 9 and, after seven
  // steps, 129.
  for (let step = 0; step < steps; step += 1) {
    heights = heights.flatMap((height, index) => {
      // The last height has no neighbour to the right and is passed on alone.
      const next = heights[index + 1];
      return next === undefined ? [height] : [height, (height + next) / 2 + (random() - 0.5) * spread];
    });
    // Later, finer points stray less; the smaller the roughness, the smoother the line.
    spread *= roughness;
  }
  return heights;
}

export function ridge({ width, height }: Canvas, heights: number[], fill: string, more = '') {
  // Spreads the heights over the full width, so two or more are needed. The shape is closed along
  // the canvas height, which serves as its foot.
  const step = width / (heights.length - 1);
  const line = heights.map((y, index) => `L${round(index * step)} ${round(y)}`).join('');
  return `<path d="M0 ${height}${line}L${width} ${height}Z" fill="${fill}" ${more}/>`;
}

export function stars(canvas: Canvas, count: number, bottom: number) {
  return repeat(count, () => {
    const size = between(canvas, 0.4, 1.5);
    const place = [canvas.random() * canvas.width, canvas.random() * bottom] as const;
    return dot(...place, size, '#ffffff', `opacity="${round(between(canvas, 0.3, 1))}"`);
  });
}

/** A conifer with uneven branches. */
function fir(canvas: Canvas, x: number, ground: number, height: number, fill: string) {
  // The outline runs from the tip down the right side, across the trunk and up the left side.
  // Branches widen from 0.035 to 0.227 of the height before the random factor.
  const layers = 9;
  const side = (direction: number) =>
    Array.from({ length: layers }, (_, index) => {
      // The left side counts its layers from the bottom up, and tip and notch swap places below,
      // so that the path goes on without crossing itself.
      const level = direction > 0 ? index : layers - 1 - index;
      const reach = height * (0.035 + 0.024 * level) * between(canvas, 0.8, 1.2);
      const y = ground - height + (height * 0.93 * (level + 1)) / layers;
      const tip = `L${round(x + direction * reach)} ${round(y)}`;
      const notch = `L${round(x + direction * reach * 0.45)} ${round(y - height * 0.025)}`;
      return direction > 0 ? tip + notch : notch + tip;
    }).join('');
  return `<path d="M${round(x)} ${round(ground - height)}${side(1)}L${round(x + height * 0.02)} ${round(ground)}L${round(x - height * 0.02)} ${round(ground)}${side(-1)}Z" fill="${fill}"/>`;
}

/**
 * The number of trees follows from the width: 1000 units, size 75 and density 2.6 make 34.7, so 35
 * trees.
 */
export const treeLine = (canvas: Canvas, ground: number[], size: number, density: number, fill: string) =>
  repeat((canvas.width / size) * density, () => {
    const x = canvas.random() * canvas.width;
    // Takes the nearest point of the ground line: with 129 heights, the middle of the canvas reads
    // index 64.
    const y = ground[Math.round((x / canvas.width) * (ground.length - 1))] ?? canvas.height;
    // Set a little below the line, so that no trunk hovers over a slope.
    return fir(canvas, x, y + size * 0.12, size * between(canvas, 0.55, 1.15), fill);
  });
