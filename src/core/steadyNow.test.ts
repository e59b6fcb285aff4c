/*
 * Sets the system clock during a pause of 100 ms: a jump ahead counts in full, one back not at
 * all.
 */
import { steadyNow } from './steadyNow';

jest.useFakeTimers();

test.each([
  ['forward, as after sleep', 60_000, 60_100],
  ['back', -3_600_000, 100],
])('with the system clock set %s', (_name, shiftMs, expectedMs) => {
  const start = steadyNow();
  jest.setSystemTime(Date.now() + shiftMs);
  jest.advanceTimersByTime(100);
  expect(steadyNow() - start).toBe(expectedMs);
});
