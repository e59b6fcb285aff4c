import { CENTRED, framedArea, framingSize, moveBy, zoomBy } from './avatarFraming';

test.each([
  [3000, 3000, 3000, 3000],
  [1000, 800, 1000, 800],
  [1001, 800, 1000, 799],
  [600, 2400, 250, 1000],
  [9000, 2, 1000, 1],
])('a picture of %i by %i is framed at %i by %i', (width, height, ...expected) => {
  expect(Object.values(framingSize({ width, height }))).toEqual(expected);
});

const wide = { width: 1000, height: 500 };
const SIDE = 400;
const zoomed = (factor: number, x: number, y: number) => zoomBy(CENTRED, factor, { x, y }, wide, SIDE);

test.each([
  ['untouched', CENTRED, [250, 0, 500]],
  ['moved to the right', moveBy(CENTRED, 80, 30, wide, SIDE), [150, 0, 500]],
  ['moved past its edge', moveBy(CENTRED, -900, 0, wide, SIDE), [500, 0, 500]],
  ['zoomed at the upper left corner', zoomed(2, 0, 0), [250, 0, 250]],
  ['zoomed at the lower right corner', zoomed(2, SIDE, SIDE), [500, 250, 250]],
  ['made smaller than the area', zoomed(0.3, 0, 0), [250, 0, 500]],
])('what is cut out of a picture that was %s', (_what, framing, [x, y, side]) => {
  expect(framedArea(framing, wide, SIDE)).toEqual({ x, y, width: side, height: side });
});
