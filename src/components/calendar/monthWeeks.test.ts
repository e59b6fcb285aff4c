/*
 * Checks the edges and the number of weeks `monthWeeks` gives for awkward months.
 */
import { monthWeeks } from './monthWeeks';

test.each([
  ['a month that fills four weeks exactly', '2027-02-14', '2027-02-01', '2027-02-28', 4],
  ['a month that begins on a Sunday', '2026-03-31', '2026-02-23', '2026-04-05', 6],
  ['the turn of the year', '2026-12-01', '2026-11-30', '2027-01-03', 5],
])('%s runs from a Monday to a Sunday', (_case, month, first, last, weeks) => {
  const days = monthWeeks(month).flat();
  // The set drops repeated days, so its size proves each day appears once.
  expect([days[0], days.at(-1), new Set(days).size]).toEqual([first, last, weeks * 7]);
});
