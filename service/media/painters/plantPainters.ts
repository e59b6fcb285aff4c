/*
 * Builds three still pictures as strings of SVG markup: a flowering meadow, a vase in front of a
 * window and a birch wood in autumn. Each painter picks a palette by variation, prepares its parts
 * as strings and joins them at the end. SVG paints in document order, so the order of that last
 * sum is the order from back to front. The canvas is passed along because it supplies the random
 * numbers and takes gradient and clip definitions, so adding or moving a random call changes which
 * number the later shapes get. Positions are shares of the canvas, while many flower and leaf
 * sizes are fixed units.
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
  oval,
  type Painter,
  pick,
  repeat,
  ridge,
  round,
  shade,
  sky,
  skyline,
  sun,
} from './brushes';

/** A blossom seen from the front or, when flattened, from the side. */
function blossom(canvas: Canvas, x: number, y: number, size: number, colour: string, tilt = 1) {
  // Nine petals stand 40 degrees apart before the random turn of up to 8 degrees.
  const petals = 9;
  // The centre offset and the horizontal radius are equal, so a petal starts at the middle and
  // ends at twice the reach. With a reach of 0.5 the tip lies at exactly one size, which makes
  // size the radius of the whole blossom.
  const ring = (reach: number, tone: string, shift: number) =>
    repeat(petals, index => {
      // A shift of 0.5 turns a ring by half a petal, 20 degrees, so that its petals fall into the
      // gaps of the ring below.
      const angle = ((index + shift) / petals) * 360 + canvas.random() * 8;
      return `<ellipse cx="${round(size * reach)}" cy="0" rx="${round(size * reach)}" ry="${round(size * 0.33 * reach * 2)}" fill="${tone}" transform="rotate(${round(angle)})"/>`;
    });
  // The widest and darkest ring must come first, as the smaller, lighter ones lie on top of it and
  // leave its tips showing.
  const heart =
    ring(0.5, mix(colour, '#3a1020', 0.16), 0) +
    ring(0.4, colour, 0.5) +
    ring(0.28, mix(colour, '#ffffff', 0.35), 0.2);
  // The scale flattens only the height, so a tilt of 0.55 gives a blossom a little over half as
  // high as it is wide, heart included.
  return `<g transform="translate(${round(x)} ${round(y)}) scale(1 ${tilt})">${heart}${dot(0, 0, size * 0.17, '#e9b949')}${dot(size * 0.04, size * 0.04, size * 0.1, '#b9822e')}</g>`;
}

/**
 * Works from the sky down: three ridges, each mixed with less of the lower sky colour or none,
 * give the distance, then the grass and the flowers are laid over them.
 */
export const meadow: Painter = (canvas, variation) => {
  const { width, height } = canvas;
  const [colours, petals, grass] = pick(
    [
      [['#4e9bd1', '#cfe8f2'], ['#d7263d', '#f46036', '#ffffff'], '#5a8f3d'],
      [['#6aa9d8', '#f5e6d0'], ['#7b5ea7', '#9d7fd1', '#c8b6e8'], '#6f9150'],
      [['#5aa4c8', '#e8f3e4'], ['#f9c22e', '#ffe38a', '#ffffff'], '#6c9a35'],
      [['#7a8fc9', '#f8d5c5'], ['#e56b8f', '#f7b2c4', '#ffffff'], '#5f8a52'],
      [['#3f8fc0', '#dff0ea'], ['#3c6fd1', '#8fb4f0', '#ffffff'], '#5d9448'],
    ] as const,
    variation,
  );
  const horizon = height * 0.45;
  // The index grows with nearness, so later flowers are lower, larger and painted over the earlier
  // ones.
  const flowers = repeat(620, index => {
    // The exponent above 1 crowds the flowers towards the horizon: index 310, halfway through, has
    // a depth of only about 0.38.
    const depth = (index / 620) ** 1.4;
    // Runs from 0.52 of the height to about 1.04, so the nearest flowers are cut by the lower edge
    // instead of stopping short of it.
    const y = horizon + height * 0.07 + depth * height * 0.52;
    const x = canvas.random() * width * 1.05;
    const size = 1.6 + depth * 21;
    const colour = pick(petals, Math.floor(canvas.random() * 3));
    // Up to a depth of about 0.26, roughly the first 235 flowers, a plain oval replaces the stem
    // and the 29 shapes of a full blossom, which keeps the markup small.
    if (size < 7) return oval(x, y, size, size * 0.7, mix(colour, colours[1], 0.25 - depth * 0.2));
    // The stem starts at the centre of the head and goes down four sizes; it is put before the
    // blossom so that the head hides its upper end.
    const stem = `<path d="M${round(x)} ${round(y)}q${round(size * 0.2)} ${round(size * 1.5)} ${round(-size * 0.1)} ${round(size * 4)}" stroke="${mix(grass, '#1c3a12', 0.4)}" stroke-width="${round(size * 0.1)}" fill="none"/>`;
    return stem + blossom(canvas, x, y, size, colour, between(canvas, 0.55, 0.9));
  });
  const blades = repeat(420, index => {
    const depth = (index / 420) ** 1.2;
    const y = horizon + height * 0.12 + depth * height * 0.5;
    // Grows from 6 to almost 62 units; the path below subtracts it from y, as upwards is negative
    // in SVG.
    const length = 6 + depth * 56;
    const tone = mix(grass, canvas.random() > 0.5 ? '#b9d36a' : '#234a17', canvas.random() * 0.55);
    return `<path d="M${round(canvas.random() * width)} ${round(y)}q${round(between(canvas, -6, 6))} ${round(-length * 0.6)} ${round(between(canvas, -14, 14))} ${round(-length)}" stroke="${tone}" stroke-width="${round(0.6 + depth * 2.2)}" fill="none"/>`;
  });
  return (
    sky(canvas, [...colours]) +
    clouds(canvas, 0, height * 0.48, '#ffffff', 0.85) +
    sun(canvas, width * 0.18, height * 0.14, width * 0.02, '#fff5d0') +
    ridge(canvas, skyline(canvas, horizon, height * 0.09, 0.46), mix(grass, colours[1], 0.62)) +
    ridge(
      canvas,
      skyline(canvas, horizon + height * 0.05, height * 0.06, 0.42),
      mix(grass, colours[1], 0.3),
    ) +
    ridge(
      canvas,
      skyline(canvas, horizon + height * 0.1, height * 0.03, 0.4),
      shade(canvas, [grass, mix(grass, '#18330f', 0.6)]),
    ) +
    blades +
    flowers
  );
};

/** A vase on a table by the window. */
export const flowers: Painter = (canvas, variation) => {
  const { width, height } = canvas;
  const [wall, table, vase, petals] = pick(
    [
      ['#c9d3cf', '#8a6244', '#3f6f7d', ['#f2a7a0', '#f7d6c8', '#e3677a']],
      ['#e6d8c6', '#6d4b36', '#f3efe6', ['#d1495b', '#f08a7a', '#fbe3d6']],
      ['#46565c', '#3a2a22', '#c58f52', ['#f6e7c9', '#f3c66f', '#ffffff']],
      ['#d8cfe0', '#9a7a62', '#5d4e7b', ['#9b7fc9', '#d8c7ef', '#f6eefb']],
      ['#b9c9a8', '#7b5a3c', '#e9e4d4', ['#f2b134', '#f7d78a', '#ffffff']],
    ] as const,
    variation,
  );
  // The bouquet, vase and fruit are measured by the shorter side, so they keep their proportions
  // in both wide and tall pictures.
  const side = Math.min(width, height);
  const edge = height * 0.76;
  const centre = width * 0.5;
  // The vase opens a fifth of the shorter side above the far edge of the table, and stems, leaves
  // and heads are placed from this height.
  const mouth = edge - side * 0.2;
  const bokeh = repeat(16, () =>
    dot(
      canvas.random() * width,
      canvas.random() * edge * 0.85,
      side * between(canvas, 0.03, 0.09),
      '#fffbe8',
      `opacity="${round(between(canvas, 0.1, 0.3))}"`,
    ),
  );
  // A slanted patch of light that ends at the table's edge; the table is painted later and covers
  // what the blur spreads below it.
  const window = `<path d="M${width * 0.02} 0L${width * 0.42} 0L${width * 0.6} ${edge}L${width * 0.12} ${edge}Z" fill="#fff8df" opacity="0.4" filter="${blur(canvas, 26)}"/>`;
  // Lays the heads on a spiral of 2.4 turns, about 51 degrees apart. The square root spaces them
  // evenly over the area instead of crowding the middle. Sorting by y lets the lower heads overlap
  // the higher ones.
  const heads = Array.from({ length: 17 }, (_, index) => {
    const angle = (index / 17) * Math.PI * 2 * 2.4;
    const reach = side * 0.255 * Math.sqrt((index + 0.5) / 17);
    return {
      x: centre + Math.cos(angle) * reach * 1.15,
      y: mouth - side * 0.22 + Math.sin(angle) * reach * 0.85,
    };
  }).sort((one, other) => one.y - other.y);
  // Each stem starts at 16 percent of its head's sideways offset, at most about 0.046 of the side,
  // which stays within the mouth's half width of 0.055. It begins 8 units below the rim, where the
  // vase painted later covers it.
  const stems = heads
    .map(
      ({ x, y }) =>
        `<path d="M${round(centre + (x - centre) * 0.16)} ${round(mouth + 8)}Q${round(centre + (x - centre) * 0.3)} ${round((y + mouth) / 2)} ${round(x)} ${round(y)}" stroke="#4d6b3c" stroke-width="${round(side * 0.007)}" fill="none"/>`,
    )
    .join('');
  const leaves = repeat(26, () => {
    // Negative angles point upwards in SVG, so the leaves fan out over the upper half only.
    const turn = between(canvas, -170, -10);
    const length = side * between(canvas, 0.06, 0.1);
    const away = side * between(canvas, 0.08, 0.24);
    const tone = mix('#4f7a45', canvas.random() > 0.5 ? '#9dbb72' : '#21402a', canvas.random() * 0.6);
    return `<g transform="translate(${round(centre)} ${round(mouth - side * 0.12)}) rotate(${round(turn)}) translate(${round(away)} 0)">${oval(length * 0.5, 0, length, length * 0.3, tone)}</g>`;
  });
  const body = side * 0.1;
  // The right half mirrors the left around the centre. The foot lies below the table's far edge,
  // so the vase stands on the table and not behind it.
  const vaseShape = `M${centre - body * 0.55} ${mouth}C${centre - body * 0.4} ${mouth + body * 0.6} ${centre - body * 1.5} ${mouth + body} ${centre - body * 1.1} ${edge + body * 0.55}Q${centre} ${edge + body * 0.85} ${centre + body * 1.1} ${edge + body * 0.55}C${centre + body * 1.5} ${mouth + body} ${centre + body * 0.4} ${mouth + body * 0.6} ${centre + body * 0.55} ${mouth}Z`;
  const gloss = shade(
    canvas,
    [mix(vase, '#ffffff', 0.45), vase, mix(vase, '#000000', 0.45)],
    'x1="0" y1="0" x2="1" y2="0.1"',
  );
  const fruit = [0.24, 0.31, 0.78].map((place, index) => {
    const radius = side * (0.045 + index * 0.004);
    const colour = pick(['#e0792f', '#c8403a', '#d9a83a'], index + variation);
    // The define call returns the value that is used as the fill, and its callback must put the
    // given id on the gradient.
    const skin = canvas.define(
      id =>
        `<radialGradient id="${id}" cx="0.35" cy="0.3" r="0.8"><stop offset="0" stop-color="${mix(colour, '#ffffff', 0.55)}"/><stop offset="0.45" stop-color="${colour}"/><stop offset="1" stop-color="${mix(colour, '#1c0a05', 0.6)}"/></radialGradient>`,
    );
    const [x, y] = [width * place, edge + side * (0.06 + index * 0.012)];
    return (
      oval(
        x + radius * 0.6,
        y + radius * 0.85,
        radius * 1.25,
        radius * 0.28,
        '#000',
        `opacity="0.35" filter="${blur(canvas, 4)}"`,
      ) + dot(x, y, radius, skin)
    );
  });
  return (
    box(
      0,
      0,
      width,
      height,
      shade(
        canvas,
        [mix(wall, '#ffffff', 0.35), wall, mix(wall, '#2a2420', 0.4)],
        'x1="0" y1="0" x2="1" y2="0.7"',
      ),
    ) +
    window +
    `<g filter="${blur(canvas, 8)}">${bokeh}</g>` +
    box(
      0,
      edge,
      width,
      height - edge,
      shade(canvas, [mix(table, '#ffffff', 0.22), table, mix(table, '#000000', 0.45)]),
    ) +
    oval(
      centre + body * 1.3,
      edge + body * 0.75,
      body * 2,
      body * 0.3,
      '#000',
      `opacity="0.4" filter="${blur(canvas, 7)}"`,
    ) +
    stems +
    leaves +
    `<path d="${vaseShape}" fill="${gloss}"/>` +
    heads
      .map(({ x, y }, index) =>
        blossom(
          canvas,
          x,
          y,
          side * between(canvas, 0.052, 0.08),
          pick(petals, index),
          between(canvas, 0.75, 1),
        ),
      )
      .join('') +
    fruit.join('')
  );
};

/** Birches in autumn, their leaves out of focus near and far. */
export const autumn: Painter = (canvas, variation) => {
  const { width, height } = canvas;
  const [light, leaves] = pick(
    [
      ['#f7dfa3', ['#e8912d', '#d9622b', '#f2c14e']],
      ['#f4e3c0', ['#c8452f', '#e98a3a', '#f0b860']],
      ['#e8edc8', ['#c9b037', '#8fa63a', '#f0d264']],
      ['#f5d4b8', ['#b5382e', '#dd6b3f', '#f3a45f']],
      ['#efe6cf', ['#d99a2b', '#b86a25', '#f5d27a']],
    ] as const,
    variation,
  );
  // Top and bottom are shares of the height, and size is in canvas units, varied from half to 1.4
  // times.
  const foliage = (count: number, size: number, opacity: number, top: number, bottom: number) =>
    repeat(count, () => {
      const tone = mix(pick(leaves, Math.floor(canvas.random() * 3)), light, canvas.random() * 0.4);
      const radius = size * between(canvas, 0.5, 1.4);
      return oval(
        canvas.random() * width,
        height * between(canvas, top, bottom),
        radius,
        radius * 0.75,
        tone,
        `opacity="${round(opacity * between(canvas, 0.6, 1))}"`,
      );
    });
  // Depth runs from 0 for far to 1 for near: the trunk widens from 0.8 to 4.2 percent of the
  // width, and its bark loses the tint of the background light.
  const trunk = (depth: number) => {
    const x = canvas.random() * width;
    const breadth = width * (0.008 + depth * 0.034);
    const bark = mix('#f4efe6', light, (1 - depth) * 0.6);
    const body = shade(
      canvas,
      [mix(bark, '#ffffff', 0.3), bark, mix(bark, '#4a3c38', 0.55)],
      'x1="0" y1="0" x2="1" y2="0"',
    );
    const marks = repeat(8 + depth * 22, () => {
      const y = canvas.random() * height;
      const length = breadth * between(canvas, 0.2, 0.65);
      return oval(
        x + breadth * canvas.random(),
        y,
        length,
        breadth * 0.035 + 0.6,
        '#3a2f2c',
        `opacity="${round(0.25 + depth * 0.6)}"`,
      );
    });
    // Marks may start near the right edge of the trunk and reach past it on either side, so they
    // are clipped to its box. Only the shape of the box counts here, not its colour.
    const clip = canvas.define(id => `<clipPath id="${id}">${box(x, 0, breadth, height, '#000')}</clipPath>`);
    return `<g clip-path="${clip}">${box(x, 0, breadth, height, body)}${marks}</g>`;
  };
  const row = (count: number, depth: number, softness: number) =>
    `<g filter="${blur(canvas, softness)}">${repeat(count, () => trunk(depth))}</g>`;
  // The blur falls from 4 to 0.3 over the three rows of trunks and rises to 9 for the last leaves,
  // so the sharp zone lies just behind the foremost foliage.
  return (
    sky(canvas, [mix(light, '#ffffff', 0.5), light, mix(light, leaves[1], 0.5)]) +
    dot(width * 0.6, height * 0.3, width * 0.6, glow(canvas, ['#ffffff/0.8', '#ffffff/0'])) +
    `<g filter="${blur(canvas, 12)}">${foliage(90, 46, 0.5, 0, 0.55)}</g>` +
    row(12, 0.1, 4) +
    `<g filter="${blur(canvas, 5)}">${foliage(130, 26, 0.6, 0, 0.6)}</g>` +
    ridge(
      canvas,
      skyline(canvas, height * 0.86, height * 0.05, 0.4),
      shade(canvas, [mix(leaves[0], light, 0.2), mix(leaves[1], '#2a140c', 0.5)]),
    ) +
    row(7, 0.5, 1.4) +
    foliage(420, 9, 0.9, 0, 0.5) +
    foliage(700, 6, 0.9, 0.86, 1) +
    row(3, 1, 0.3) +
    foliage(150, 12, 0.95, 0, 0.28) +
    `<g filter="${blur(canvas, 9)}">${foliage(12, 50, 0.6, 0, 0.12)}</g>`
  );
};
