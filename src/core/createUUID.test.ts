/*
 * Checks the grouping into 8-4-4-4-12 lowercase hex digits and that two successive calls differ.
 */
import { createUUID } from './createUUID';

test('identifiers differ and have the usual groups', () => {
  expect(createUUID()).toMatch(/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/);
  expect(createUUID()).not.toBe(createUUID());
});
