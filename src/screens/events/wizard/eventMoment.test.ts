/*
 * Pins down the conversions between stored instants and the day, hour and minutes of the wizard,
 * the preset of the end page and the clock text.
 */
import { clockText, momentOf, presetEnd, withValue } from './eventMoment';

/**
 * Reads the text as local time, so the expected hours hold in whichever zone the tests run.
 */
const local = (time: string) => new Date(time).toISOString();
const moment = (date: string, hour: string | number, minutes: string | number) => ({ date, hour, minutes });

test('a stored instant comes back as it was, whatever the time zone', () => {
  const instant = local('2090-05-01T09:05');
  expect(withValue(momentOf(instant))).toEqual({ ...moment('2090-05-01', 9, 5), value: instant });
});

// Hours and minutes given as strings count as picked, numbers as untouched. A picked 23:00 against
// a stored end of 01:20 gives 23 and 20, as each part is compared by itself; an untouched 23:45
// leaves 1 and 20.
test.each([
  ['a new event', undefined, moment('2090-05-01', '18', '30'), moment('2090-05-01', '18', '30')],
  [
    'a picked start',
    local('2090-05-02T01:20'),
    moment('2090-05-01', '23', '00'),
    moment('2090-05-02', '23', 20),
  ],
  [
    'an untouched start',
    local('2090-05-02T01:20'),
    moment('2090-05-03', 23, 45),
    moment('2090-05-03', 1, 20),
  ],
])('the end page after %s', (_case, endAt, start, preset) => expect(presetEnd(endAt, start)).toEqual(preset));

test.each([
  [9, false, '9:05'],
  [0, true, '00:05'],
  [12, true, '12:05'],
  ['13', true, '01:05'],
])('hour %p on a clock of twelve hours (%p) reads %s', (hour, isTwelveHour, text) =>
  expect(clockText(moment('', hour, 5), isTwelveHour)).toBe(text),
);
