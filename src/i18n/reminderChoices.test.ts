/*
 * Checks the round trip of a reminder: a stored schedule becomes control settings, and one change
 * to them becomes the entry to store.
 */
import { reminderEntry } from '@/core/settings/reminderSchedule';
import { reminderSettings } from './reminderChoices';

// In the sixth row an empty list of days turns a weekly reminder into a daily one. In the last, 9
// is no weekday and drops out, so `2,9` becomes `2`.
test.each([
  [undefined, { switchedOn: true }, true, '0 0 * * *'],
  ['30 20 * * *', { reminderFrequency: { dailyOrWeekly: 'weekly' } }, true, '30 20 * * 0'],
  ['30 20 * * 0,2', { reminderFrequency: { dailyOrWeekly: 'daily' } }, true, '30 20 * * *'],
  ['30 20 * * 0', { reminderFrequency: { daysOfWeek: ['0', '2', '4'] } }, true, '30 20 * * 0,2,4'],
  ['30 20 * * 0,2,4', { reminderFrequency: { hour: '07' } }, true, '30 07 * * 0,2,4'],
  ['30 7 * * 0', { reminderFrequency: { daysOfWeek: [] } }, true, '30 7 * * *'],
  ['30 7 * * 0,2', { switchedOn: false }, false, '30 7 * * 0,2'],
  ['15 8 * * 2,9', { reminderFrequency: { min: '45' } }, true, '45 8 * * 2'],
])('the reminder %s after %j', (stored, change, enabled, schedule) => {
  // Without a stored schedule the entry counts as disabled and the default schedule steps in.
  const settings = reminderSettings({ enabled: stored !== undefined, schedule: stored });
  expect(reminderEntry({ ...change, settings })).toEqual({ enabled, schedule });
});
