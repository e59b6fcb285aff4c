/*
 * Checks with fake timers when and how often a series of card refreshes runs, without waiting for
 * real seconds.
 */
import { marketing } from '@/platform/marketing';
import { brazeContentCardRefresh } from './appData';

jest.mock('@/platform/marketing');
jest.useFakeTimers();

/**
 * Counts all calls so far, so the expected totals hold only if the mock starts each test at zero.
 */
const refreshes = () => jest.mocked(marketing.requestContentCardsRefresh).mock.calls.length;

test.each([0, -3])('a count of %i refreshes once, a second later', count => {
  brazeContentCardRefresh(count);
  jest.advanceTimersByTime(999);
  expect(refreshes()).toBe(0);
  jest.advanceTimersByTime(60_000);
  expect(refreshes()).toBe(1);
});

test('a new series replaces the running one', () => {
  brazeContentCardRefresh();
  jest.advanceTimersByTime(5500);
  expect(refreshes()).toBe(5);
  brazeContentCardRefresh(10);
  jest.advanceTimersByTime(60_000);
  // Five from the first series, then 10 + 1 from the second. Had the first one gone on, its
  // remaining 26 would be added.
  expect(refreshes()).toBe(5 + 11);
  expect(marketing.requestImmediateDataFlush).toHaveBeenCalledTimes(2);
});
