/*
 * Pairs raw texts with their expected names, covering apostrophes, accents, digits, ordinals, runs
 * of capitals and a script without case.
 */
import { getFormattedName } from './testIdentifier';

test.each([
  ['ico_photo-broken', 'icoPhotoBroken'],
  ['ico_', 'ico'],
  ['  txt_Got it! ', 'txtGotIt'],
  ['txt_12photos', 'txt12Photos'],
  ['txt_HTMLPage OK', 'txtHtmlPageOk'],
  ["txt_Don't café Straße", 'txtDontCafeStrasse'],
  ['txt_the 2nd frame', 'txtThe2ndFrame'],
  ['txt_ガイド', 'txtガイド'],
])('%s is found as %s', (text, name) => {
  expect(getFormattedName(text)).toBe(name);
});
