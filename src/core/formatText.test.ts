/*
 * Shows that a serial's last group may be shorter without leaving a space at the end, and that
 * title case keeps capitals inside a word.
 */
import { formatSerialDisplay, getTrimmedValues, toTitleCase } from './formatText';

test.each([
  [formatSerialDisplay('ABCD1234EF'), 'ABCD 1234 EF'],
  [formatSerialDisplay('ABCD1234'), 'ABCD 1234'],
  [toTitleCase('new york-new mcDonald'), 'New York-New McDonald'],
])('%p', (actual, expected) => expect(actual).toBe(expected));

test('trimmed form values are texts only', () => {
  expect(getTrimmedValues({ name: '  Ann\n', age: 3 })).toEqual({ name: 'Ann', age: '' });
});
