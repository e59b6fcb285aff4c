/*
 * Pins down which sign-in URLs yield a code: a wrapped answer is unwrapped, the last of repeated
 * codes wins, and an empty, malformed or foreign answer gives undefined.
 */
import { instagramCode } from './instagramSignIn';

const redirect = 'https://lumora.test/signed-in';

test.each([
  [`${redirect}?code=AQB1#_`, 'AQB1'],
  [`${redirect}?code=abc%23_#_`, 'abc#_'],
  [`https://l.photos.test/?u=${encodeURIComponent(`${redirect}?state=1&code=abc`)}&e=2`, 'abc'],
  [`${redirect}?code=old&code=new`, 'new'],
  [`${redirect}?code=`, undefined],
  [`${redirect}?code=A%`, undefined],
  [`${redirect}?error=access_denied`, undefined],
  ['https://elsewhere.test/?code=abc', undefined],
  [`https://elsewhere.test/?next=${redirect}&code=abc`, undefined],
])('the answer %s brings the code %s', (url, code) => {
  expect(instagramCode(url, redirect)).toBe(code);
});
