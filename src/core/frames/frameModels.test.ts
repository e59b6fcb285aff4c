/*
 * Segments compare as numbers, so 10 is above 9. In "1.x.3" the x is passed over and 3 against 4
 * decides.
 */
import { checkSoftwareVersion } from './frameModels';

test.each([
  ['2.0.0', '1.5.0', false],
  ['1.4.9', '1.5.0', true],
  ['10.0', '9.0', false],
  ['1.5', '1.5.1', false],
  ['1.x.3', '1.2.4', true],
  [undefined, '1.0', false],
])('version %s against the minimum %s', (current, minimum, isTooOld) => {
  expect(checkSoftwareVersion(current, minimum)).toBe(isTooOld);
});
