import { chosenRows, noChoice, type RowChoice, toggleAll, toggleRow } from './rowChoice';

const rows = [3, 2, 1];
const tap = (choice: RowChoice, ...keys: number[]) =>
  keys.reduce((before, key) => toggleRow(before, rows, key), choice);

test('a whole section takes later rows along, until one of its rows is unmarked', () => {
  const all = toggleAll(noChoice);
  expect(chosenRows(all, [4, ...rows])).toEqual([4, 3, 2, 1]);
  const allButOne = tap(all, 2);
  expect(chosenRows(allButOne, [4, ...rows])).toEqual([3, 1]);
  expect(chosenRows(toggleAll(toggleAll(allButOne)), rows)).toEqual([]);
});

test('marking every row one by one marks the section; rows that are gone are not sent', () => {
  const each = tap(noChoice, 1, 3, 2);
  expect(each.isAll).toBe(true);
  expect(chosenRows(tap(each, 3), [2])).toEqual([2]);
});
