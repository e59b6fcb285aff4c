/*
 * Pins the cap at the edges of its ranges, where the upper bound is excluded: 0.88 already gets
 * 1.1.
 */
import { capOf } from './largestFontScale';

test.each([
  [0.87, 1],
  [0.88, 1.1],
  [1, 1.2],
  [1.12, 1.35],
  [1.3, 1.41],
  [1.33, 1.2],
  [2, 1.2],
])('a device scale of %d enlarges texts at most %d times', (deviceScale, largest) => {
  expect(capOf(deviceScale)).toBe(largest);
});
