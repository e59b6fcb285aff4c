/*
 * Pins the helpers for identifiers, picture orientation and storage keys to exact results,
 * including input that they hand back unchanged or answer with a default.
 */
import {
  createUUID,
  getS3keyFromFilename,
  getS3keyFromUrl,
  mediaItemIdOf,
  orientationToRotation,
  replaceS3keyProfileId,
  rotationToOrientation,
} from './requestHelpers';

test('identifiers differ and have the usual groups', () => {
  expect(createUUID()).toMatch(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/);
  expect(createUUID()).not.toBe(createUUID());
});

test('orientation codes and rotations are each other’s inverse; anything unknown is upright', () => {
  // The round trip works because the eight codes have eight different pairs of rotation and flip;
  // of two equal pairs, the lower code would win.
  for (let code = 1; code <= 8; code += 1) {
    const { rotation, flip } = orientationToRotation(code);
    expect(rotationToOrientation(rotation, flip)).toBe(code);
  }
  expect(orientationToRotation('6')).toEqual({ rotation: 90, flip: false });
  expect(orientationToRotation(9)).toEqual({ rotation: 0, flip: false });
  // Rotations are compared strictly, so the text '90' matches no entry and gives 1, although codes
  // may be text.
  expect(rotationToOrientation('90')).toBe(1);
});

// Without a "?" no key is found and the whole address comes back.
test.each([
  [getS3keyFromUrl('https://h/b/123/456_abc_PREVIEW.jpg?X-Sig=1'), '123/456_abc.jpg'],
  [getS3keyFromUrl('https://h/b/123/456_abc.jpg'), 'https://h/b/123/456_abc.jpg'],
  [getS3keyFromFilename('1/123_abc.tar.gz'), '1/123_abc'],
  [getS3keyFromFilename('abc.'), 'abc.'],
  [replaceS3keyProfileId('123/456_abc.jpg', 789), '789/789_abc.jpg'],
  [replaceS3keyProfileId('123/456_abc.jpg', ''), '123/456_abc.jpg'],
  [mediaItemIdOf({ uniqueHtmlId: '11:5:2' }), '11'],
  [mediaItemIdOf({ playlistItemId: '12:6' }), '12'],
])('%p', (actual, expected) => expect(actual).toBe(expected));
