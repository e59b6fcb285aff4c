/*
 * Pins down that part seconds are dropped, minutes run past 60, a passed end stays at zero and a
 * missing time gives no text.
 */
import { countdownText } from './countdownText';

test.each([
  [1000, 1300, '5’ 00”'],
  [1000, 1065.4, '1’ 05”'],
  [1000, 4725, '62’ 05”'],
  [1000, 990, '0’ 00”'],
  [0, 1300, ''],
  [1000, undefined, ''],
])('at %d, until %d: %s', (now, end, text) => expect(countdownText(now, end)).toBe(text));
