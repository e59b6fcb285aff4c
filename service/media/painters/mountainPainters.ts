/*
 * Painters for mountains, lake, forest, aurora and balloons. Each picks its colours by the
 * variation and joins SVG from back to front, so sky comes first and whatever is nearest comes
 * last. Three of them share the palettes in lights and the layered ridges of ranges. Some parts
 * are computed before the returned string because later parts need them or are painted over
 * others; moving them changes the order of random numbers and with it the scene.
 */
import {
  between,
  blur,
  box,
  type Canvas,
  clouds,
  dot,
  glow,
  mix,
  type Painter,
  pick,
  repeat,
  ridge,
  shade,
  sky,
  skyline,
  stars,
  sun,
  treeLine,
} from './brushes';

/**
 * Colours of one time of day. The sky runs from top to bottom, and ridges blend from far to near.
 */
interface Light {
  sky: string[];
  far: string;
  near: string;
  sun: string;
}

/**
 * Chosen by position with wrap-around, so inserting or reordering entries recolours existing
 * scenes.
 */
const lights: Light[] = [
  { sky: ['#3f5f93', '#9c8fb4', '#f2b8a0', '#fde0b8'], far: '#c99fae', near: '#1d2740', sun: '#ffd9a0' },
  { sky: ['#2f7fc4', '#86bfe6', '#dff0f7'], far: '#a9c7dc', near: '#17384a', sun: '#fff6dd' },
  { sky: ['#4a3a68', '#c0607a', '#f79a62', '#ffd58a'], far: '#d98a76', near: '#2a1830', sun: '#ffc877' },
  { sky: ['#5d8a9e', '#b9d3d0', '#f4ead0'], far: '#b5cbc4', near: '#20403c', sun: '#fff1c2' },
  { sky: ['#20304f', '#5a6f9c', '#c7a9c4', '#f3cfc0'], far: '#9a94b8', near: '#121a2e', sun: '#ffe0d0' },
];

/** Mountain lines one behind the other, each paler with distance, mist lying between them. */
function ranges(canvas: Canvas, light: Light, from: number, to: number, count: number) {
  const { width, height } = canvas;
  let drawing = '';
  // Holds the heights of the latest ridge; after the loop these are the nearest one's, on which
  // callers plant trees.
  let lines: number[] = [];
  for (let layer = 0; layer < count; layer += 1) {
    // Runs from 0 at the back to 1 in front, so count must be at least 2 to avoid dividing by
    // zero.
    const depth = layer / (count - 1);
    // With a height of 750, from 0.42 and to 0.86, the ridges descend from 315 to 645.
    const level = height * (from + (to - from) * depth);
    // Nearer ridges get less relief and roughness, so the jagged peaks stay in the distance.
    lines = skyline(canvas, level, height * (0.2 - depth * 0.09), 0.53 - depth * 0.05);
    // The exponent below 1 darkens early: halfway to the front, the tone is already 57 percent
    // near.
    const tone = mix(light.far, light.near, depth ** 0.8);
    drawing += ridge(canvas, lines, shade(canvas, [tone, mix(tone, light.far, 0.45)]));
    // No mist in front of the nearest ridge, which keeps its full contrast.
    if (layer < count - 1) {
      const mist = shade(canvas, [
        `${light.far}/0`,
        `${mix(light.far, '#ffffff', 0.5)}/0.4`,
        `${light.far}/0`,
      ]);
      drawing += box(0, level - height * 0.02, width, height * 0.2, mist);
    }
  }
  return { drawing, lines };
}

export const mountains: Painter = (canvas, variation) => {
  const light = pick(lights, variation);
  const { width, height } = canvas;
  // Comes before the returned string, since the trees need the lines of the nearest ridge.
  const layers = ranges(canvas, light, 0.42, 0.86, 6);
  return (
    sky(canvas, light.sky) +
    clouds(canvas, 0, height * 0.45, mix(light.sun, '#ffffff', 0.4), 0.55) +
    sun(canvas, width * between(canvas, 0.25, 0.75), height * 0.33, width * 0.022, light.sun) +
    layers.drawing +
    treeLine(canvas, layers.lines, height * 0.075, 2.6, mix(light.near, '#000000', 0.35))
  );
};

/** A shore with its mirror image, a little darker and drawn out by the water. */
export const lake: Painter = (canvas, variation) => {
  const light = pick(lights, variation + 1);
  const { width, height } = canvas;
  const shore = height * 0.56;
  // The copy ends at the shore, so levels and ridge feet refer to it. Random numbers and
  // definitions are still those of the original canvas.
  const layers = ranges({ ...canvas, height: shore }, light, 0.45, 0.9, 4);
  const trees = treeLine(canvas, layers.lines, height * 0.06, 3, mix(light.near, '#000000', 0.2));
  const land = sky(canvas, light.sky) + clouds(canvas, 0, shore, '#ffffff', 0.6) + layers.drawing + trees;
  // The sky box and the trees reach below the shore. Without the clip they would cover the water,
  // and their mirror image would cover the land.
  const clip = canvas.define(id => `<clipPath id="${id}">${box(0, 0, width, shore, '#000')}</clipPath>`);
  const scene = `<g clip-path="${clip}">${land}</g>`;
  const water = shade(canvas, [`${light.near}/0.12`, `${light.near}/0.6`]);
  // Flipping and shifting turns y into 2 * shore - y, so the shoreline stays in place. With a
  // height of 750 the shore is at 420 and the image reaches 840, past the lower edge.
  return (
    scene +
    `<g transform="translate(0 ${2 * shore}) scale(1 -1)" filter="${blur(canvas, 3.2, 1.2)}">${scene}</g>` +
    box(0, shore, width, height - shore, water) +
    repeat(60, () => {
      // The exponent crowds the glints towards the shore, where they are also shorter and thinner:
      // 0.25 becomes 0.125.
      const depth = canvas.random() ** 1.5;
      const length = width * (0.04 + depth * 0.3);
      const opacity = 0.06 + canvas.random() * 0.14;
      const y = shore + (height - shore) * depth;
      return box(
        canvas.random() * width - length / 2,
        y,
        length,
        0.6 + depth * 1.6,
        '#ffffff',
        `opacity="${opacity.toFixed(2)}" rx="1"`,
      );
    }) +
    box(0, shore - 1, width, 2.5, mix(light.near, '#000000', 0.3), 'opacity="0.6"')
  );
};

export const forest: Painter = (canvas, variation) => {
  const { width, height } = canvas;
  const [haze, deep] = pick(
    [
      ['#dfe9e2', '#12302a'],
      ['#f3e2c4', '#2b2a18'],
      ['#cfdde8', '#14283a'],
      ['#e9dfe6', '#2a2238'],
      ['#e3ecd2', '#1b331c'],
    ] as const,
    variation,
  );
  const rows = 7;
  const light = shade(canvas, ['#fff6d8/0.5', '#fff6d8/0'], 'x1="0" y1="0" x2="0.2" y2="1"');
  // Prepared first but painted last, over all rows of trees. Each beam leans to the right and is
  // 2.4 times as wide at its foot.
  const beams = repeat(5, () => {
    const x = width * between(canvas, 0.1, 0.8);
    const spread = width * between(canvas, 0.04, 0.11);
    const foot = x + width * 0.22;
    return `<path d="M${x} 0L${x + spread} 0L${foot + spread * 2.4} ${height * 0.9}L${foot} ${height * 0.9}Z" fill="${light}" filter="${blur(canvas, 9)}" opacity="0.45"/>`;
  });
  return (
    sky(canvas, [mix(haze, '#ffffff', 0.4), haze, mix(haze, deep, 0.25)]) +
    repeat(rows, row => {
      // Starts at 1/7, not 0, so even the farthest row stands out a little from the haze.
      const depth = (row + 1) / rows;
      const ground = skyline(canvas, height * (0.52 + depth * 0.42), height * 0.1, 0.45, 5);
      // The exponent above 1 keeps the rows hazy for longer: 0.5 becomes 0.41.
      const tone = mix(haze, deep, depth ** 1.3);
      const mist = shade(canvas, [`${haze}/0`, `${haze}/0.5`]);
      // The ridge in the same tone covers the feet of the trees, so row and ground merge into one
      // outline.
      return (
        treeLine(canvas, ground, height * (0.13 + depth * 0.34), 1.7 + depth, tone) +
        ridge(canvas, ground, tone) +
        (row < rows - 1 ? box(0, height * (0.4 + depth * 0.35), width, height * 0.3, mist) : '')
      );
    }) +
    beams
  );
};

export const aurora: Painter = (canvas, variation) => {
  const { width, height } = canvas;
  const [first, second] = pick(
    [
      ['#4dffb0', '#7a5cff'],
      ['#6dffa0', '#22c7e0'],
      ['#a0ff8a', '#ff6fb5'],
      ['#3fe8c8', '#5b7bff'],
      ['#7dffc4', '#c06bff'],
    ] as const,
    variation,
  );
  // A curtain is 90 upright strips. At a width of 1000 they are 18 wide and 12 apart, so they
  // overlap and the blur melts them together.
  const curtain = (colour: string, level: number) => {
    // Brightest two thirds of the way down, clear at both ends.
    const light = shade(canvas, [`${colour}/0`, `${colour}/0.16`, `${colour}/0.75`, `${colour}/0`]);
    // Phase and bend are drawn once for each curtain, so neighbouring strips follow one wave.
    const phase = canvas.random() * 6;
    const bend = between(canvas, 0.7, 1.5);
    return repeat(90, index => {
      // Starts 5 percent outside the canvas and ends beyond the other side, so no curtain end
      // shows.
      const x = (index / 90) * width * 1.1 - width * 0.05;
      const wave =
        Math.sin((index / 90) * 7 * bend + phase) * height * 0.07 +
        Math.sin(index * 0.19 + phase) * height * 0.02;
      const length = height * (0.34 + 0.08 * Math.sin(index * 0.23 + phase) + 0.03 * canvas.random());
      // The lower edge follows the wave, and the varying length lets the upper edge flicker.
      return box(x, height * level + wave - length, width / 55, length, light);
    });
  };
  const far = skyline(canvas, height * 0.74, height * 0.13, 0.55);
  const near = skyline(canvas, height * 0.9, height * 0.06, 0.45);
  const snow = shade(canvas, [mix('#dbe9f5', first, 0.15), '#52708f', '#243750']);
  return (
    sky(canvas, ['#050b1f', '#0d1c3a', mix('#17365a', first, 0.2)]) +
    stars(canvas, 260, height * 0.7) +
    `<g filter="${blur(canvas, 7, 12)}">${curtain(second, 0.46)}${curtain(first, 0.6)}</g>` +
    ridge(canvas, far, snow) +
    treeLine(canvas, near, height * 0.14, 2.3, '#060d18') +
    ridge(canvas, near, shade(canvas, ['#6d87a6', '#1c2c44']))
  );
};

export const balloons: Painter = (canvas, variation) => {
  const light = pick(lights, variation + 1);
  const { width, height } = canvas;
  const colours = ['#e4572e', '#f3a712', '#2e86ab', '#a8c686', '#c33149', '#f6f1e5', '#5b4b8a', '#17b890'];
  // Drawn around its own origin, with size as the distance from centre to top, and then moved into
  // place.
  const balloon = (x: number, y: number, size: number, index: number) => {
    // The two colours are never the same: they would need 2 * index + 5 to be a multiple of 8, and
    // that sum is odd.
    const [one, other] = [pick(colours, index), pick(colours, index * 3 + 5)];
    // Five ellipses on top of each other, from 1.02 down to 0.14 of the size, leave alternating
    // bands visible. They are stretched by 1.35 later to reach the narrow lower end, and the clip
    // gives the outline.
    const stripes = repeat(5, stripe => {
      const across = size * (1.02 - stripe * 0.22);
      return `<ellipse cx="0" cy="0" rx="${across.toFixed(1)}" ry="${size}" fill="${stripe % 2 ? other : one}"/>`;
    });
    const clip = canvas.define(
      id =>
        `<clipPath id="${id}"><path d="M0 ${-size}C${size * 1.25} ${-size} ${size * 1.1} ${size * 0.35} ${size * 0.2} ${size * 1.12}L${-size * 0.2} ${size * 1.12}C${-size * 1.1} ${size * 0.35} ${-size * 1.25} ${-size} 0 ${-size}Z"/></clipPath>`,
    );
    const shadow = shade(
      canvas,
      ['#ffffff/0.35', '#ffffff/0', '#000000/0.35'],
      'x1="0" y1="0" x2="1" y2="0.4"',
    );
    const ropes = `<path d="M${-size * 0.18} ${size * 1.1}L${-size * 0.1} ${size * 1.4}M${size * 0.18} ${size * 1.1}L${size * 0.1} ${size * 1.4}" stroke="#3b2a20" stroke-width="${size * 0.02}"/>`;
    return `<g transform="translate(${x} ${y})"><g clip-path="${clip}">${box(-size * 1.3, -size, size * 2.6, size * 2.2, one)}<g transform="scale(1 1.35)">${stripes}</g>${box(-size, -size, size * 2, size * 2.2, shadow)}</g>${ropes}${box(-size * 0.12, size * 1.38, size * 0.24, size * 0.18, '#6b4a2f', `rx="${size * 0.03}"`)}</g>`;
  };
  // Position as shares of width and height, then size as a share of the shorter side, from the
  // nearest balloon to the farthest.
  const spots = [
    [0.3, 0.36, 0.13],
    [0.72, 0.24, 0.085],
    [0.62, 0.58, 0.055],
    [0.12, 0.62, 0.035],
    [0.87, 0.5, 0.03],
    [0.48, 0.16, 0.028],
  ] as const;
  const side = Math.min(width, height);
  return (
    sky(canvas, light.sky) +
    clouds(canvas, height * 0.05, height * 0.6, '#ffffff', 0.65) +
    dot(width * 0.85, height * 0.7, width * 0.3, glow(canvas, [`${light.sun}/0.6`, `${light.sun}/0`])) +
    ranges(canvas, light, 0.76, 0.94, 4).drawing +
    spots
      .map(([x, y, size], index) => balloon(width * x, height * y, side * size * 1.15, index + variation * 2))
      .join('')
  );
};
