/*
 * Builds four wide views as strings of SVG markup: a sunset at sea, a beach from above, dunes and
 * a city across the water. Each painter picks its palette by variation and joins its layers from
 * back to front, since later markup covers earlier markup. Where a depth is used it runs from 0
 * for far to 1 for near and steers position, size and colour together. Random numbers come from
 * the canvas in the order of the calls, so parts that must match are built once and used again.
 */
import {
  between,
  blur,
  box,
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
  stars,
  sun,
} from './brushes';

export const sunset: Painter = (canvas, variation) => {
  const { width, height } = canvas;
  const [colours, light, sea] = pick(
    [
      [['#2b2f5e', '#8b4a7c', '#e8735a', '#ffc46b'], '#ffb35c', '#27233f'],
      [['#35608f', '#d98f7e', '#ffd59a'], '#ffe0a0', '#2a4560'],
      [['#1e1b3a', '#5b2a5e', '#c9415a', '#ff8a4a'], '#ff9a55', '#1a1430'],
      [['#5fa3c7', '#f2c6a8', '#ffe6bd'], '#fff0c9', '#3f7189'],
      [['#3d3b70', '#a96a9d', '#f5a7a0', '#ffdcb5'], '#ffd0a8', '#352f5a'],
    ] as const,
    variation,
  );
  const horizon = height * 0.58;
  // The glitter below is scattered around this same x, so the light on the water stays under the
  // sun.
  const x = width * between(canvas, 0.3, 0.7);
  const glitter = repeat(190, index => {
    // An exponent above 1 packs the streaks near the horizon, where they are also thinnest and
    // keep closest to the sun's x.
    const depth = (index / 190) ** 1.35;
    // The path of light widens from 2.5 percent of the width at the horizon to about 15 percent at
    // the lower edge.
    const spread = width * (0.025 + depth * 0.13);
    const across = between(canvas, 0.25, 1) * spread;
    const centre = x + (canvas.random() - 0.5) * spread * 1.6;
    const y = horizon + 2 + depth * (height - horizon);
    return oval(
      centre,
      y,
      across,
      0.5 + depth * 2.6,
      light,
      `opacity="${round(between(canvas, 0.25, 0.85))}"`,
    );
  });
  const swell = repeat(70, index => {
    const depth = (index / 70) ** 1.6;
    const y = horizon + depth * (height - horizon);
    const length = width * between(canvas, 0.1, 0.5);
    return oval(canvas.random() * width, y, length, 0.6 + depth * 4, mix(sea, light, 0.35), 'opacity="0.22"');
  });
  // The boat goes to the other half: a sun at 0.6 of the width puts it at 0.24. It is at least
  // 0.26 of the width away from the sun, clear of the brightest water.
  const boatX = width * (x > width / 2 ? 0.24 : 0.76);
  const mast = height * 0.13;
  // The origin is the middle of the deck, and the hull and both sails are shares of the mast, so
  // changing the mast scales the whole boat.
  const boat = `<g fill="${mix(sea, '#000000', 0.5)}" transform="translate(${round(boatX)} ${round(horizon + height * 0.03)})"><path d="M${-mast * 0.4} 0L${mast * 0.42} 0L${mast * 0.3} ${mast * 0.12}L${-mast * 0.28} ${mast * 0.12}Z"/><path d="M0 ${-mast}L0 ${-mast * 0.06}L${mast * 0.34} ${-mast * 0.06}Z"/><path d="M${-mast * 0.04} ${-mast * 0.9}L${-mast * 0.04} ${-mast * 0.06}L${-mast * 0.26} ${-mast * 0.06}Z"/></g>`;
  // The distant land gets a copy of the canvas whose height ends at the horizon. The sea is
  // painted after it, and swell, glitter and boat must follow the sea to be seen.
  return (
    sky(canvas, [...colours, light]) +
    clouds(canvas, height * 0.08, height * 0.46, mix(light, colours[1], 0.35), 0.75) +
    sun(canvas, x, horizon - height * 0.045, Math.min(width, height) * 0.04, light) +
    ridge(
      { ...canvas, height: horizon },
      skyline(canvas, horizon - height * 0.01, height * 0.05, 0.5),
      mix(sea, colours[1], 0.35),
    ) +
    box(
      0,
      horizon,
      width,
      height - horizon,
      shade(canvas, [mix(sea, light, 0.55), mix(sea, colours[1], 0.3), sea]),
    ) +
    swell +
    glitter +
    boat
  );
};

export const beach: Painter = (canvas, variation) => {
  const { width, height } = canvas;
  const sand = pick(['#ecd9b4', '#f0e2c8', '#e6cda4', '#eadbc0', '#f3e0bd'], variation);
  const deep = pick(['#0f6f94', '#157f8f', '#1c5f96', '#0b7a86', '#2a6db0'], variation);
  // One phase for all waterlines makes the bands of water swing together; only the smaller second
  // wave differs with the share.
  const phase = canvas.random() * 6;
  // Returns a closed outline of everything to the right of a wavy line. The share is where the
  // line starts across the width, and the sway is the swing as a part of the width.
  const waterline = (share: number, sway: number) => {
    const points = Array.from({ length: 41 }, (_, index) => {
      // The 41 points run from 60 above the picture to 60 below it: with a height of 600 they go
      // from -60 to 660 in steps of 18.
      const y = (index / 40) * (height + 120) - 60;
      const wave =
        Math.sin(index * 0.28 + phase) * sway + Math.sin(index * 0.71 + phase * 2 + share * 9) * sway * 0.35;
      // The line also drifts to the right by 12 percent of the width on its way down, so the shore
      // runs at a slant.
      return `L${round(width * (share + (index / 40) * 0.12) + wave * width)} ${round(y)}`;
    });
    // The closing sides lie 60 units outside the picture, so when the outline is stroked as foam
    // only the wavy side shows.
    return `M${width + 60} -60${points.join('')}L${width + 60} ${height + 60}Z`;
  };
  const band = (share: number, fill: string, sway = 0.025, more = '') =>
    `<path d="${waterline(share, sway)}" fill="${fill}" ${more}/>`;
  const soft = `filter="${blur(canvas, 14)}"`;
  // Sets out three columns by three rows with some scatter. Index 5 is column 2, row 1, so x is
  // 0.30 to 0.33 of the width and y is 0.44 to 0.52 of the height, and no centre gets past 0.33
  // towards the water.
  const parasols = repeat(9, index => {
    const radius = Math.min(width, height) * between(canvas, 0.026, 0.034);
    const x = width * (0.07 + (index % 3) * 0.115 + canvas.random() * 0.03);
    const y = height * (0.14 + Math.floor(index / 3) * 0.3 + canvas.random() * 0.08);
    const colour = pick(['#d1495b', '#edae49', '#00798c', '#f4f1de', '#e07a5f'], index + variation);
    const panels = repeat(8, panel => {
      // Each panel spans 45 degrees, so eight of them close the circle, and the even number lets
      // the two colours alternate all the way round.
      const [from, to] = [panel, panel + 1].map(step => (step * Math.PI) / 4);
      const corner = (angle = 0) => `${round(Math.cos(angle) * radius)} ${round(Math.sin(angle) * radius)}`;
      return `<path d="M0 0L${corner(from)}A${radius} ${radius} 0 0 1 ${corner(to)}Z" fill="${panel % 2 ? '#fbf7ee' : colour}"/>`;
    });
    // Starts at 1.1 radii from the pole, just outside the parasol, so the panels do not cover it.
    const towel = box(
      radius * 1.1,
      -radius * 0.7,
      radius * 0.75,
      radius * 1.7,
      mix(colour, '#ffffff', 0.35),
      'rx="2"',
    );
    return `<g transform="translate(${round(x)} ${round(y)})">${oval(radius * 0.5, radius * 0.6, radius, radius * 0.95, '#5b4630', `opacity="0.35" filter="${blur(canvas, 2.5)}"`)}${towel}${panels}${dot(0, 0, radius * 0.09, '#8a6a45')}</g>`;
  });
  // Each band starts farther right than the one before and covers its right part, which leaves
  // strips from wet sand to deep water. The foam lines get thinner and fainter out to sea, with
  // widths of 9, 6.4 and 3.8.
  return (
    box(
      0,
      0,
      width,
      height,
      shade(canvas, [sand, mix(sand, '#c9a671', 0.3)], 'x1="0" y1="0" x2="1" y2="0.4"'),
    ) +
    band(0.42, mix(sand, '#8f7650', 0.4), 0.03, 'opacity="0.55"') +
    band(0.46, '#9fdcd6') +
    band(0.56, '#45b8bf', 0.03, soft) +
    band(0.68, deep, 0.035, soft) +
    band(0.86, mix(deep, '#06243f', 0.45), 0.04, soft) +
    [0.455, 0.53, 0.62]
      .map(
        (share, index) =>
          `<path d="${waterline(share, 0.025)}" fill="none" stroke="#ffffff" stroke-width="${9 - index * 2.6}" opacity="${0.9 - index * 0.28}" filter="${blur(canvas, 1.3 + index)}"/>`,
      )
      .join('') +
    parasols
  );
};

export const dunes: Painter = (canvas, variation) => {
  const { width, height } = canvas;
  const [colours, lit, shaded] = pick(
    [
      [['#6fa8c9', '#f3dcc0'], '#f0b878', '#9c5a3c'],
      [['#4b3f72', '#e88f6b', '#ffd9a0'], '#f29a5c', '#6e3040'],
      [['#8fc1d9', '#f7ead2'], '#f5d7a1', '#b88a5e'],
      [['#2f4a75', '#d9a6a0', '#fce0c0'], '#e8a98a', '#74455a'],
      [['#a8c8d8', '#fbeed5'], '#eec391', '#a56a48'],
    ] as const,
    variation,
  );
  // Draws one dune as a lit slope with a shaded side over it; both end in the same top point, so
  // they meet at the crest.
  const dune = (depth: number) => {
    const crest = height * (0.44 + depth * 0.42);
    const peak = width * between(canvas, 0.2, 0.8);
    const rise = height * (0.07 + depth * 0.13);
    // The rise is added because y grows downwards, which keeps both ends of the dune below its
    // crest.
    const [left, right] = [crest + rise * between(canvas, 0.5, 1), crest + rise * between(canvas, 0.5, 1)];
    // Far dunes take up to 55 percent of the second sky colour, as haze would give them, and the
    // nearest takes none.
    const light = mix(lit, colours[1], (1 - depth) * 0.55);
    const dark = mix(shaded, colours[1], (1 - depth) * 0.55);
    const top = `${round(peak)} ${round(crest)}`;
    const slope = `M0 ${round(left)}C${round(peak * 0.5)} ${round(left)} ${round(peak * 0.75)} ${round(crest)} ${top}`;
    const lee = `M${top}C${round(peak + (width - peak) * 0.3)} ${round(crest + rise * 0.2)} ${round(peak + (width - peak) * 0.6)} ${round(right)} ${width} ${round(right)}L${width} ${height}L${round(peak - width * 0.12)} ${height}C${round(peak + width * 0.1)} ${round(crest + rise * 1.5)} ${round(peak - width * 0.08)} ${round(crest + rise * 0.6)} ${top}Z`;
    // Only the dunes at depths 0.72 and 1 get ripples; on the farther ones the lines would be too
    // dense.
    const ripples = repeat(depth > 0.7 ? 26 : 0, index => {
      const y = crest + rise + index * height * 0.013;
      // Each t command mirrors the previous control point, so the four quarters of the width swing
      // up and down in turn.
      return `<path d="M0 ${round(y)}q${round(width * 0.12)} ${round(-height * 0.012)} ${round(width * 0.25)} 0t${round(width * 0.25)} 0t${round(width * 0.25)} 0t${round(width * 0.25)} 0" fill="none" stroke="${dark}" stroke-width="1.4" opacity="0.22"/>`;
    });
    return `<path d="${slope}L${width} ${height}L0 ${height}Z" fill="${shade(canvas, [light, mix(light, dark, 0.35)])}"/><path d="${lee}" fill="${shade(canvas, [dark, mix(dark, light, 0.5)])}"/>${ripples}`;
  };
  return (
    sky(canvas, [...colours]) +
    clouds(canvas, 0, height * 0.35, '#ffffff', 0.4) +
    sun(canvas, width * 0.8, height * 0.26, width * 0.022, '#fff0cf') +
    [0, 0.22, 0.45, 0.72, 1].map(dune).join('')
  );
};

export const city: Painter = (canvas, variation) => {
  const { width, height } = canvas;
  const [colours, warm] = pick(
    [
      [['#0b1230', '#27305e', '#b0647a', '#f4a56a'], '#ffd48a'],
      [['#060a1c', '#15254a', '#3f5f8f'], '#ffe2a8'],
      [['#1a1033', '#54306a', '#d0657a', '#ffb27a'], '#ffcf8f'],
      [['#0a1a2a', '#1f4a5e', '#7fb0a8', '#f3d9a4'], '#fff0c0'],
      [['#10112b', '#3a2f66', '#8a6aa0', '#e8b0a8'], '#ffdca0'],
    ] as const,
    variation,
  );
  // Buildings stand on this line, and their reflection is mirrored at it.
  const shore = height * 0.68;
  // Rows nearer the viewer are darker and have a lower limit, 0.28 of the height instead of 0.4,
  // so the towers behind can rise above them.
  const row = (depth: number) => {
    const tone = mix(colours[2], '#070a18', 0.35 + depth * 0.55);
    let drawing = '';
    // The step is at the end of the body, by at least 95 percent of a breadth, so the loop ends
    // for any positive width.
    for (let x = -10; x < width; ) {
      const breadth = width * between(canvas, 0.035, 0.085);
      // Is 1 in the middle and about 0.5 at the sides, which gathers the tallest buildings in the
      // centre.
      const centre = 1 - Math.abs(x / width - 0.5);
      const tall = height * between(canvas, 0.1, 0.4 - depth * 0.12) * centre;
      drawing += box(x, shore - tall, breadth, tall, tone);
      // About 28 percent of the buildings get a mast. It reaches 0.18 of the height above the roof
      // and 0.02 below it, so no gap shows.
      if (canvas.random() > 0.72)
        drawing += box(x + breadth * 0.47, shore - tall * 1.18, breadth * 0.06, tall * 0.2, tone);
      const [across, up] = [breadth / 6, height * 0.0125];
      // Floors are counted down from the roof, and windows stop before their top comes within 4
      // units of the shore.
      for (let floor = 1; floor * up < tall - 4; floor += 1) {
        for (let column = 0; column < 5; column += 1) {
          // Leaves most windows dark: 30 percent are lit in the far row, 24 in the middle one and
          // 18 in the near one.
          if (canvas.random() > 0.3 + depth * 0.12) continue;
          const colour = canvas.random() > 0.85 ? '#bfe0ff' : warm;
          const light = `opacity="${round(between(canvas, 0.35, 0.95))}"`;
          drawing += box(
            x + across * (column + 0.6),
            shore - tall + floor * up,
            across * 0.62,
            up * 0.5,
            colour,
            light,
          );
        }
      }
      // A factor below 1 makes neighbours overlap, and one above 1 leaves a gap of sky.
      x += breadth * between(canvas, 0.95, 1.25);
    }
    return drawing;
  };
  // Kept as one string because the skyline and its reflection both use it; calling row again would
  // draw a different city.
  const buildings = row(0) + row(0.5) + row(1);
  // The transform sends y to twice the shore minus y, so a roof 100 above the shore appears 100
  // below it. The see-through gradient must follow to darken the reflection, and the last strip
  // covers the seam.
  return (
    sky(canvas, [...colours]) +
    stars(canvas, 90, height * 0.35) +
    dot(width * 0.78, height * 0.17, width * 0.16, glow(canvas, ['#fff6e0/0.35', '#fff6e0/0'])) +
    dot(width * 0.78, height * 0.17, width * 0.026, '#fdf3dc') +
    clouds(canvas, height * 0.15, height * 0.4, mix(colours[2], '#ffffff', 0.2), 0.4) +
    buildings +
    box(0, shore, width, height - shore, shade(canvas, [mix(colours[1], colours[2], 0.5), colours[0]])) +
    `<g transform="translate(0 ${2 * shore}) scale(1 -1)" opacity="0.55" filter="${blur(canvas, 1.5, 9)}">${buildings}</g>` +
    box(0, shore, width, height - shore, shade(canvas, [`${colours[0]}/0.1`, `${colours[0]}/0.75`])) +
    box(0, shore - 2, width, 4, '#05070f')
  );
};
