import { createFileDownload } from './createFileDownload';

const bytes = { jpeg: 0xff, movie: 0x00, page: 0x3c, empty: undefined };

test.each([
  ['jpeg', 200, true],
  ['movie', 200, true],
  ['page', 200, false],
  ['empty', 200, false],
  ['page', 404, true],
] as const)('a response of %s with status %i is handed on: %s', async (what, statusCode, isHandedOn) => {
  const received = { statusCode, path: '/a', firstByte: bytes[what] };
  const { start } = createFileDownload(() => ({ promise: Promise.resolve(received), stop() {} }));
  const outcome = await start({ url: 'at/a', fileName: 'a' }).promise.catch(() => undefined);
  expect(outcome).toEqual(isHandedOn ? { statusCode, path: '/a' } : undefined);
});
