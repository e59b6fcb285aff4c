/*
 * Checks how the app reads the pairing page's messages and closing URLs, and what the injected
 * script does to the address. Input that cannot be read has to give undefined and must not throw.
 */
import { pairingEndOf, pairingStatusOf, urlScript } from './pairingProtocol';

const base = 'https://pairing.example';
const closePage = `${base}/app/v2/mobile/close.html`;

// The message without a payload and the text `null` parse as JSON but fail when their fields are
// read; `started` is not JSON at all.
test.each([
  ['{"prefix":"FRAME_PAIRING","payload":{"status":"failed"}}', 'failed'],
  ['{"prefix":"FRAME_PAIRING","payload":{"status":"thinking"}}', undefined],
  ['{"prefix":"FRAME_PAIRING"}', undefined],
  ['{"prefix":"OTHER","payload":{"status":"started"}}', undefined],
  ['null', undefined],
  ['started', undefined],
])('the message %s says %s', (text, status) => {
  expect(pairingStatusOf(text)).toBe(status);
});

// `%7C%7C` decodes to `||` and `%27` to the apostrophe that a refusal needs. `%E0` is an
// incomplete UTF-8 sequence on which `decodeURI` throws.
test.each([
  [`${closePage}#success%7C%7CAB12`, { isPaired: true, serial: 'AB12' }],
  [`${closePage}#unauthorized%27`, { isPaired: false }],
  [`${closePage}#unauthorized`, undefined],
  [`${closePage}#success||%E0`, undefined],
  ['https://other.example/app/v2/mobile/close.html#success||AB12', undefined],
])('the URL %s ends with %j', (url, end) => {
  expect(pairingEndOf(url, base)).toEqual(end);
});

describe('the script before the page', () => {
  // Holds both quotes, a backslash, a line break and a second "#", which would break the script if
  // the URL were pasted in without escaping.
  const url = `${base}/app/v2/#/input/TOKEN/A'";\\\n#&lang=en`;
  function hrefAfter(href: string) {
    const location = { href };
    // The parameter named `location` hides the global one, so the script changes a plain object.
    new Function('location', urlScript(url))(location);
    return location.href;
  }

  test('restores the whole URL, whatever characters it holds', () => {
    expect(hrefAfter(`${base}/app/v2/#/input/TOKEN`)).toBe(url);
  });

  test.each(['https://other.example/app/v2/', `${closePage}#success||AB12`])('leaves %s alone', href => {
    expect(hrefAfter(href)).toBe(href);
  });
});
