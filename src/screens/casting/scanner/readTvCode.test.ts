/*
 * Pins down how scanned texts are sorted: a missing scheme is tolerated, escapes in the token are
 * decoded, a token behind "#" does not count, and a link that cannot be parsed is invalid.
 */
import { readTvCode } from './readTvCode';

test.each([
  ['https://tv.example/link?token=abc', { kind: 'tv', token: 'abc' }],
  ['http://tv.example/link?token=abc&model=7', { kind: 'tv', token: 'abc' }],
  ['tv.example/link?token=a%2Fb', { kind: 'tv', token: 'a/b' }],
  ['https://shop.example/offer?token=abc', { kind: 'other' }],
  ['https://tv.example/link?token=', { kind: 'other' }],
  ['https://tv.example/#link?token=abc', { kind: 'other' }],
  ['https://[/link?token=abc', { kind: 'invalid' }],
  ['javascript:alert(1)//link?token=abc', { kind: 'invalid' }],
])('%s', (text, code) => expect(readTvCode(text)).toEqual(code));
