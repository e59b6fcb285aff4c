/*
 * Sends codes 1 to 8 through both functions and back, then tries a text code and unmatched input.
 */
import { orientationToRotation, rotationToOrientation } from './pictureRotation';

test('orientation codes and rotations are each other’s inverse; anything unknown is upright', () => {
  for (let code = 1; code <= 8; code += 1) {
    const { rotation, flip } = orientationToRotation(code);
    expect(rotationToOrientation(rotation, flip)).toBe(code);
  }
  expect(orientationToRotation('6')).toEqual({ rotation: 90, flip: false });
  expect(orientationToRotation(9)).toEqual({ rotation: 0, flip: false });
  // Rotations are compared strictly, so the text '90' matches no entry.
  expect(rotationToOrientation('90')).toBe(1);
});
