/*
 * Each row holds a finished result and its expected value, so the calls run while the table is
 * built and a call that throws breaks the whole table rather than one case.
 */
import { humanFileSize, percentage, secondsToTimeString, timeFormat } from './formatNumbers';

// 1536 bytes are about 0.0015 MB, which two decimals turn into 0. The unknown unit "XB" is treated
// like none, so the unit is chosen by size.
test.each([
  [humanFileSize(0, {}), '0 B'],
  [humanFileSize(1023, {}), '1023 B'],
  [humanFileSize(1536, {}), '1.5 KB'],
  [humanFileSize(12_000_000, {}), '11.44 MB'],
  [humanFileSize(1024 ** 3, {}), '1 GB'],
  [humanFileSize(-5, {}), '-5 B'],
  [humanFileSize(2, { fromUnit: 'GB', toUnit: 'GB', alwaysShowFraction: true }), '2.00 GB'],
  [humanFileSize(1536, { withUnit: false }), '1.5'],
  [humanFileSize(1536, { fraction: 0 }), '2 KB'],
  [humanFileSize(1536, { toUnit: 'MB' }), '0 MB'],
  [humanFileSize(1536, { toUnit: 'XB' }), '1.5 KB'],
  [secondsToTimeString(59.5), '01:00'],
  [secondsToTimeString(6000), '100:00'],
  [timeFormat(125, true), '2m'],
  [timeFormat('45.7', true), '45s'],
  [timeFormat(65, false), '1:05'],
  [timeFormat(3725, false), '1:02:05'],
  [percentage(1, 3), 33],
  [percentage(5, 0), 0],
])('%p', (actual, expected) => expect(actual).toBe(expected));
