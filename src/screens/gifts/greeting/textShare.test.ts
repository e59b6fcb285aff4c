/*
 * Checks the share for one row, for a fraction of rows and for the cap of three.
 */
import { textShare } from './textShare';

// The middle text has 30 + 1 + 29 = 60 characters, so it counts as min(2, 60 / 40) = 1.5 rows, and
// 1.5 × 0.25 + 0.03 = 0.405.
test.each([
  ['a short line', 'x'.repeat(20), 0.28],
  ['two lines', `${'x'.repeat(30)}\n${'x'.repeat(29)}`, 0.405],
  ['a long text', 'x'.repeat(100), 0.78],
])('%s takes its share of the card', (_case, text, share) => {
  expect(textShare(text)).toBeCloseTo(share);
});
