/*
 * Pins which part of a redirect address `readSignInCode` returns, and that an address without a
 * usable code gives undefined instead of an exception.
 */
import { readSignInCode } from './instagramSignIn';

// In the second row the outer `u` holds the real address, so `e=1` stays outside it. The lone `%`
// of the last row cannot be decoded and throws inside the function.
test.each([
  ['https://lumora.example/done?code=AQB1#_', 'AQB1'],
  ['https://l.example/?u=https%3A%2F%2Flumora.example%2Fdone%3Fcode%3DAQB2&e=1', 'AQB2'],
  ['https://lumora.example/done?code=old&code=new', 'new'],
  ['https://lumora.example/done?code=', undefined],
  ['https://lumora.example/done?error=access_denied', undefined],
  ['https://lumora.example/done?code=A%', undefined],
])('reads the sign-in code of %s', (address, code) => {
  expect(readSignInCode(address)).toBe(code);
});
