export const GRAIN_TILE = 800;

/** Small triangles all over a tile: the same ones every time, so that the saved photo has the grain of the screen. */
function specks(seed: number) {
  let state = seed;
  function between(low: number, high: number) {
    state = (state * 16807) % 2147483647;
    return Math.round(low + (state / 2147483647) * (high - low));
  }
  const speck = () =>
    `M${between(-20, GRAIN_TILE + 15)} ${between(-30, GRAIN_TILE + 10)}` +
    `l${between(5, 20)} ${between(-10, 10)} ${between(-20, 0)} ${between(5, 20)}z`;
  return Array.from({ length: 3000 }, speck).join('');
}

/**
 * Film grain: tiles full of specks, light and dark. They differ in size, so that nobody sees where they begin anew.
 * They are made when the first grain is drawn, which takes a moment.
 */
export const grains = [
  { d: specks(7), fill: '#fff', scale: 1 },
  { d: specks(99), fill: '#000', scale: 0.83 },
  { d: specks(191), fill: '#fff', scale: 1.11 },
  { d: specks(283), fill: '#000', scale: 0.92 },
];
