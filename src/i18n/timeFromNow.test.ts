import { timeFromNow } from './timeFromNow';

test.each([
  [-5 * 60_000, '5 minutes ago'],
  // The service's clock is ahead of the phone's.
  [60_000, 'a few seconds ago'],
])('what the service noted %i ms from now reads "%s"', (difference, text) => {
  expect(timeFromNow(Date.now() + difference, 'en')).toBe(text);
});
