import { formatBytes } from './formatBytes';

const MB = 1024 * 1024;

test.each([
  [undefined, '0 bytes'],
  ['unknown', '0 bytes'],
  [1023, '1023 bytes'],
  [1536, '1.5 KB'],
  [10 * 1024 - 1, '10.0 KB'],
  [10 * 1024, '10 KB'],
  [MB - 1, '1024 KB'],
  ['2048', '2.0 KB'],
  [2.4 * MB, '2.4 MB'],
  [1024 * MB, '1.0 GB'],
])('%s is %s', (size, shown) => {
  expect(formatBytes(size)).toBe(shown);
});
