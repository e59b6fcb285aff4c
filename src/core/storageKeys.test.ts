/*
 * Checks what is cut from URLs, file names and keys, and what comes back where there is nothing to
 * cut.
 */
import { getMD5, getS3keyFromFilename, getS3keyFromUrl, replaceS3keyProfileId } from './storageKeys';

// A URL without a query comes back whole. `getMD5` takes off one ending only, so ".DELETED" goes
// and ".jpg" stays.
test.each([
  [getS3keyFromUrl('https://h/b/123/456_abc_PREVIEW.jpg?X-Sig=1'), '123/456_abc.jpg'],
  [getS3keyFromUrl('https://h/b/123/456_abc.jpg'), 'https://h/b/123/456_abc.jpg'],
  [getS3keyFromFilename('1/123_abc.tar.gz'), '1/123_abc'],
  [getS3keyFromFilename('abc.'), 'abc.'],
  [replaceS3keyProfileId('123/456_abc.jpg', 789), '789/789_abc.jpg'],
  [replaceS3keyProfileId('123/456_abc.jpg', ''), '123/456_abc.jpg'],
  [getMD5('12345/678_0a1b2c.jpg'), '0a1b2c'],
  [getMD5('abc_def.jpg'), 'abc_def'],
  [getMD5('12345/678_0a1b2c.jpg.DELETED'), '0a1b2c.jpg'],
  [getMD5(undefined), ''],
])('%p', (actual, expected) => expect(actual).toBe(expected));
