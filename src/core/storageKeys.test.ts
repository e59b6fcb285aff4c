import { getS3keyFromFilename, getS3keyFromUrl, replaceS3keyProfileId } from './storageKeys';

test.each([
  [getS3keyFromUrl('https://h/b/123/456_abc_PREVIEW.jpg?X-Sig=1'), '123/456_abc.jpg'],
  [getS3keyFromUrl('https://h/b/123/456_abc.jpg'), 'https://h/b/123/456_abc.jpg'],
  [getS3keyFromFilename('1/123_abc.tar.gz'), '1/123_abc'],
  [getS3keyFromFilename('abc.'), 'abc.'],
  [replaceS3keyProfileId('123/456_abc.jpg', 789), '789/789_abc.jpg'],
  [replaceS3keyProfileId('123/456_abc.jpg', ''), '123/456_abc.jpg'],
])('%p', (actual, expected) => expect(actual).toBe(expected));
