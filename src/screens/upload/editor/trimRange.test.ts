/*
 * Runs moveRange on a single window, 20 to 30 seconds, and compares the whole resulting range.
 */
import { moveRange, type TrimEdge, type TrimRange } from './trimRange';

const limits = { duration: 90, shortest: 3, longest: 15 };

// With "end" and 20, the end goes to 50; 20 to 50 exceeds 15 seconds, so the start is pulled to
// 35.
test.each<[what: string, edge: TrimEdge, seconds: number, result: TrimRange]>([
  ['an edge moves alone while the window fits', 'end', -5, { start: 20, end: 25 }],
  ['the end takes the start along', 'end', 20, { start: 35, end: 50 }],
  ['the start pushes the end', 'start', 9, { start: 29, end: 32 }],
  ['the start pulls the end', 'start', -10, { start: 10, end: 25 }],
  ['the window stops at the end of the video', 'both', 100, { start: 80, end: 90 }],
  ['no edge leaves the video', 'start', 100, { start: 87, end: 90 }],
])('%s', (_what, edge, seconds, result) => {
  expect(moveRange({ start: 20, end: 30 }, edge, seconds, limits)).toEqual(result);
});
