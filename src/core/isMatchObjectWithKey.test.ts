/*
 * Separate objects with equal content match; a missing key does not, even against undefined.
 */
import { isMatchObjectWithKey } from './isMatchObjectWithKey';

test.each([
  [isMatchObjectWithKey({ owner: { id: 7 } }, 'owner', { id: 7 }), true],
  [isMatchObjectWithKey({}, 'owner', undefined), false],
])('%p', (actual, expected) => expect(actual).toBe(expected));
