/*
 * Checks the online rule against a clock that stands still, so that the buffer can be tested at
 * its exact edge.
 */
import { isOnline } from './frameOnlineStatus';

const now = 1_000_000;
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(now));
afterEach(() => jest.restoreAllMocks());

// The last row is exactly 60,000 ms old and already offline, as the limit itself is excluded.
test.each([
  ['connected', { connected: true }, true],
  ['never heard of', { connected: false }, false],
  ['connected last, then silent', { connected: false, lastConnected: 1000 }, true],
  ['seen 21 seconds ago', { connected: false, lastConnected: 1, lastSeen: now - 21_000 }, true],
  ['seen a minute ago', { connected: false, lastSeen: now - 60_000 }, false],
])('a frame %s', (_name, report, online) => {
  expect(isOnline(report)).toBe(online);
});
