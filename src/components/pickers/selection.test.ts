/*
 * Checks how one press changes a selection under different rules and which keys are then reported,
 * and how the bar's text is cut to the limit.
 */
import { barText, pressOption, type SelectedItems } from './selection';

const any = { canUnselect: true };
const one = { maxNumberSelected: 1, canUnselect: false };
const three = { maxNumberSelected: 3, canUnselect: true };
const full = { a: 'A', b: 'B', c: 'C' };

// Every pressed option has the label X, so an X in the result marks an entry that the press wrote.
// An empty list reports a selection that became empty, undefined a press that was refused.
test.each<[string, SelectedItems, string | number, typeof any, SelectedItems, string[] | undefined]>([
  ['adds a row', { 0: 'Monday', 6: 'Sunday' }, 2, any, { 0: 'Monday', 2: 'X', 6: 'Sunday' }, ['0', '2', '6']],
  ['unticks a chosen row', { 0: 'Monday' }, 0, any, {}, []],
  ['reports keys in the order of texts', { 2: 'B' }, 10, any, { 2: 'B', 10: 'X' }, ['10', '2']],
  ['replaces a single choice', { a: 'A' }, 'b', one, { b: 'X' }, ['b']],
  ['keeps a single choice that is pressed again', { a: 'A' }, 'a', one, { a: 'X' }, ['a']],
  ['empties a choice above the limit of one', { a: 'A', b: 'B' }, 'c', one, { c: 'X' }, ['c']],
  ['refuses a fourth of three', full, 'd', three, full, undefined],
  ['makes room in a full choice', full, 'b', three, { a: 'A', c: 'C' }, ['a', 'c']],
  ['ticks a row whose label was empty', { a: '' }, 'a', any, { a: 'X' }, ['a']],
])('a press %s', (_, before, value, rules, selection, reported) => {
  expect(pressOption(before, { value, label: 'X' }, rules)).toEqual({ selection, reported });
});

test('the bar names the latest labels that the limit allows', () => {
  // The cut starts at 3 - 1 = 2, which leaves C; without a limit it starts at 0.
  expect(barText(['A', 'B', 'C'], 1)).toBe('C');
  expect(barText(['A', 'B'])).toBe('A, B');
});
