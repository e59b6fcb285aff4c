/*
 * Checks the crop arithmetic in fractions of the photo: dragging a corner with and without a fixed
 * shape, moving, and quarter turns. The drag cases share one crop whose far edges lie at 0.6.
 */
import { type CropCorner, dragCorner, largestCrop, moveCrop, turnCrop, wholePhoto } from './photoCrop';

const crop = { x: 0.2, y: 0.2, width: 0.4, height: 0.4 };

// With shape 2, a pull of 2 wants a width of 2.4; the room to the right allows 0.8, and the height
// follows as 0.8 / 2 = 0.4.
test.each<
  [what: string, corner: CropCorner, by: [number, number], shape: number | undefined, area: number[]]
>([
  ['the opposite corner stays', 'topLeft', [0.1, -0.1], undefined, [0.3, 0.1, 0.3, 0.5]],
  ['the frame ends with the photo', 'bottomRight', [2, 2], undefined, [0.2, 0.2, 0.8, 0.8]],
  ['a ratio holds where the photo ends', 'bottomRight', [2, 0], 2, [0.2, 0.2, 0.8, 0.4]],
  ['a ratio holds at the other edge too', 'topRight', [1, 0], 0.5, [0.2, 0, 0.3, 0.6]],
  ['something always remains', 'bottomLeft', [1, -1], undefined, [0.5, 0.2, 0.1, 0.1]],
])('dragging a corner: %s', (_what, corner, [dx, dy], shape, [x, y, width, height]) => {
  const dragged = dragCorner(crop, corner, dx, dy, shape);
  for (const [side, value] of Object.entries({ x, y, width, height })) {
    expect(dragged[side as keyof typeof dragged]).toBeCloseTo(value as number);
  }
});

test('a crop keeps to the photo, and to its part of it when the photo turns', () => {
  // The crop is half as wide as the photo, so x stops at 0.5, while the full height leaves y at 0.
  expect(moveCrop(largestCrop(0.5), 9, 9)).toEqual({ x: 0.5, y: 0, width: 0.5, height: 1 });
  const corner = { x: 0, y: 0, width: 0.25, height: 0.5 };
  expect(turnCrop(corner)).toEqual({ x: 0.5, y: 0, width: 0.5, height: 0.25 });
  expect(turnCrop(turnCrop(turnCrop(turnCrop(corner))))).toEqual(corner);
  expect(turnCrop(wholePhoto)).toEqual(wholePhoto);
});
