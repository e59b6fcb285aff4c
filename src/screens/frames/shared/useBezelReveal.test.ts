/*
 * Checks that a bezel is revealed on load. Loaded keys are kept in a set outside the hook that
 * outlasts a test, so the second test needs keys other than oak.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useBezelReveal } from './useBezelReveal';

const show = (key: string) =>
  renderHook((drawn: string) => useBezelReveal(drawn, true), { initialProps: key });

test('a bezel waits for its image once, and is there at once from then on', () => {
  const { result } = show('oak');
  expect(result.current.isShown).toBe(false);
  act(result.current.onLoad);
  expect(result.current.isShown).toBe(true);
  expect(show('oak').result.current.isShown).toBe(true);
});

test('an image that arrives after the frame has changed does not count', () => {
  const { result, rerender } = show('black');
  // This callback belongs to the render for black and still carries that key after the rerender.
  const { onLoad } = result.current;
  rerender('white');
  act(onLoad);
  expect(result.current.isShown).toBe(false);
});
