/** Where the cells of a grid are. All are the same size, so nothing needs measuring. */
export interface GridShape {
  columns: number;
  cellWidth: number;
  cellHeight: number;
}

export const rowCount = (count: number, { columns }: GridShape) => {
  'worklet';
  return Math.ceil(count / columns);
};

/** The rows to render, the second not included, while `topRow` is the first one on the screen. */
export function drawnRows(topRow: number, viewHeight: number, count: number, shape: GridShape) {
  const rows = rowCount(count, shape);
  const onScreen = Math.ceil(viewHeight / shape.cellHeight) + 1;
  // What lies just outside is ready when a finger brings it in.
  const spare = Math.ceil(onScreen * 0.7);
  const end = Math.min(rows, Math.max(0, topRow) + onScreen + spare);
  const first = Math.max(0, Math.min(topRow - spare, rows - onScreen - spare));
  return { first, end };
}

/** The cell under a point of the grid; beside the grid the nearest one. */
export function cellAt(x: number, y: number, count: number, { columns, cellWidth, cellHeight }: GridShape) {
  'worklet';
  const column = Math.min(columns - 1, Math.max(0, Math.floor(x / cellWidth)));
  const row = Math.max(0, Math.floor(y / cellHeight));
  return Math.min(count - 1, row * columns + column);
}

/** The cells that a finger passes on its way, the reached one first and the left one not at all. */
export function cellsPassed(index: number, previous: number): number[] {
  if (previous < 0) return [index];
  const step = index < previous ? 1 : -1;
  return Array.from({ length: Math.abs(index - previous) }, (_, way) => index + way * step);
}
