/*
 * Tests the hook's timing with faked time and photos that load only when a test says so. The start
 * helper renders the hook and returns the controls; layers gives the urls of the shown and the
 * coming photo, in that order.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type SlideshowOptions, useSlideshow } from './useSlideshow';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function start(...urls: string[]) {
  const options: SlideshowOptions = {
    thumbs: urls.map(url => ({ url })),
    id: 'all',
    autoPlay: true,
    autoPlayInterval: 5000,
  };
  const { result, rerender } = renderHook(useSlideshow, { initialProps: options });
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  return {
    pass,
    layers: () => [result.current.shown?.url, result.current.coming?.url],
    // Changes apply to the starting options, not to earlier changes: after a pause, changing only
    // the id also sets autoPlay back to true.
    change: (changes: Partial<SlideshowOptions>) => rerender({ ...options, ...changes }),
    // Reports the coming photo as loaded, if there is one, then lets timers that are due at once
    // run.
    load() {
      act(() => void (result.current.coming && result.current.onLoad(result.current.coming)));
      pass(0);
    },
  };
}

test('a photo stays until the next has loaded, also over one that never does', () => {
  const { pass, layers, load } = start('a', 'broken', 'c');
  load();
  expect(layers()).toEqual([undefined, 'a']);
  // The first photo is in view 500 ms after loading, and the other 4500 complete the step of 5000.
  pass(500);
  expect(layers()).toEqual(['a', undefined]);
  pass(4500);
  expect(layers()).toEqual(['a', 'broken']);
  // "broken" is never reported as loaded, so after its step "c" takes its place while "a" remains
  // visible.
  pass(5000);
  expect(layers()).toEqual(['a', 'c']);
  load();
  expect(layers()).toEqual(['c', undefined]);
  // After the last photo the round begins again with "a".
  pass(5000);
  expect(layers()).toEqual(['c', 'a']);
});

test('a pause keeps the place, and another album starts at the first photo', () => {
  const { pass, layers, load, change } = start('a', 'b', 'c');
  pass(5000);
  load();
  change({ autoPlay: false });
  pass(60_000);
  expect(layers()).toEqual(['b', undefined]);
  // The thumbs stay the same, so the new id alone causes the restart, and "b" remains until "a"
  // has loaded.
  change({ id: 'other' });
  expect(layers()).toEqual(['b', 'a']);
});
