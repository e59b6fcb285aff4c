import { cellAt, cellsPassed, drawnRows } from './gridRows';

const shape = { columns: 3, cellWidth: 130, cellHeight: 130 };
const height = 844;

test.each([2000, 4, 1, 0])(
  'wherever a list of %i photos stands, the screen is filled with at most 100 cells',
  count => {
    const rows = Math.ceil(count / 3);
    for (let scroll = -60; scroll <= Math.max(0, rows * 130 - height) + 60; scroll += 37) {
      const topRow = Math.floor(scroll / 130);
      const { first, end } = drawnRows(topRow, height, count, shape);
      expect(first).toBeLessThanOrEqual(Math.max(0, topRow));
      expect(end).toBeGreaterThanOrEqual(Math.min(rows, Math.ceil((scroll + height) / 130)));
      expect((end - first) * 3).toBeLessThanOrEqual(100);
    }
  },
);

test('a finger beside the photos is over the nearest one', () => {
  expect(cellAt(200, 140, 10, shape)).toBe(4);
  expect(cellAt(-5, -5, 10, shape)).toBe(0);
  expect(cellAt(500, 9000, 10, shape)).toBe(9);
});

test('a move reports the cells on its way, from where it has arrived', () => {
  expect(cellsPassed(8, 4)).toEqual([8, 7, 6, 5]);
  expect(cellsPassed(2, 4)).toEqual([2, 3]);
  expect(cellsPassed(4, -1)).toEqual([4]);
});
