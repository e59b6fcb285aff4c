import { videoTitle } from './videoLength';

test.each([
  ['untrimmed and too long', { duration: 90.2, startTime: 0, endTime: 15 }, 15, '0:15 / 01:30'],
  ['trimmed', { duration: 90, startTime: 20.2, endTime: 25.1 }, 120, '0:05'],
  ['short', { duration: 9.9 }, 15, '0:09'],
  ['of unknown length', {}, 15, '0:15'],
  ['longer than an hour', { duration: 3700, startTime: 0, endTime: 3700 }, 4000, '1:01:40'],
])('the title of a video that is %s', (_name, asset, limit, title) => {
  expect(videoTitle({ uri: 'a', ...asset }, limit)).toBe(title);
});
