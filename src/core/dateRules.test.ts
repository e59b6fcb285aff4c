/*
 * Pins the date and version rules down at their limits. The clock is frozen before each test and
 * released afterwards, and the stored texts and computed offsets are chosen around that one
 * moment, so a case a second or a minute beside a limit gives the same answer on any day.
 */
import {
  checkIf1DayAhead,
  getTimeStampDifference,
  isEnableDigiSuccession,
  isMobileMessageShown,
} from './dateRules';
import { isSemverLTE, isVersionInRange } from './versionRange';

/**
 * Months count from 0, so 11 is December: 18 December 2026, 5:32 PM local time.
 */
const now = new Date(2026, 11, 18, 17, 32);
const seconds = now.getTime() / 1000;
const hour = 3_600_000;

beforeEach(() => {
  jest.useFakeTimers({ now });
});

afterEach(() => {
  jest.useRealTimers();
});

// One calendar day after 5:32 PM on the 17th is exactly now, which is enough; with 5:33 PM a
// minute is still missing.
test.each([
  ['Dec 17, 2026 5:32 PM', true],
  ['Dec 17, 2026 5:33 PM', false],
  ['Dec 17, 2026 5:33 AM', true],
  ['17. Dez. 2026', true],
  ['', true],
])('a look at %j is due again: %s', (time, isDue) => {
  expect(checkIf1DayAhead(time)).toBe(isDue);
});

test('succession opens at 30 rounded days', () => {
  // 29 days and 13 hours are about 29.54 days and round to 30; with 11 hours they are about 29.46
  // and round to 29, which is not above 29.
  const daysAgo = (days: number, hours: number) => new Date(now.getTime() - (days * 24 + hours) * hour);
  expect(isEnableDigiSuccession(daysAgo(29, 13))).toBe(true);
  expect(isEnableDigiSuccession(daysAgo(29, 11))).toBe(false);
});

test('a time 36 hours ahead is one whole day away', () => {
  expect(getTimeStampDifference(seconds + 36 * 3600)).toBe(1);
});

// A missing time turns into NaN, and every comparison with NaN fails, so an empty message stays
// hidden. The comparisons are strict: a time equal to now is neither ahead nor begun.
test.each([
  [{ expire: null }, true],
  [{ expire: 'null' }, true],
  [{}, false],
  [{ expire: seconds - 1 }, false],
  [{ expire: seconds }, false],
  [{ showDate: null, hideDate: null }, true],
  [{ showDate: seconds - 1, hideDate: seconds + 1 }, true],
  [{ showDate: seconds, hideDate: null }, false],
])('the message %j is visible: %s', (message, isVisible) => {
  expect(isMobileMessageShown(message)).toBe(isVisible);
});

test.each([
  ['1.2.3', '1.10.0', true],
  ['2.0.0', '1.9.9', false],
  ['1.2.3', '1.2.3', true],
  ['1.2', '1.2.5', true],
  ['1.2.5', '1.2', true],
])('%s is at most %s: %s', (version, limit, isAtMost) => {
  expect(isSemverLTE(version, limit)).toBe(isAtMost);
});

test('a version range may be open on either side', () => {
  expect(isVersionInRange('3.1.0', null, null)).toBe(true);
  expect(isVersionInRange('3.1.0', '3.2.0', null)).toBe(false);
  expect(isVersionInRange('3.1.0', null, '3.0.9')).toBe(false);
});
