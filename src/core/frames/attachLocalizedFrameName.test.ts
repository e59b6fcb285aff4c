/*
 * Covers the ways to a name: a colour with a photo, the first listed colour in place of an unknown
 * one, and the frame's own name where model or colour has no word in the language.
 */
import { attachLocalizedFrameName } from './attachLocalizedFrameName';

const specs = {
  K1: {
    locales: { en: 'oak frame', de: 'Eichenrahmen' },
    photo: { silver: 'a.png' },
    colors: ['burnished bronze'],
  },
};
const colors = { silver: { de: 'silber', en: 'silver' } };

// Pink has no photo, so "burnished bronze" stands in; it has no German word, which leaves "my
// frame" as the name.
test.each([
  ['de', { model: 'K1', color: 'silver' }, 'Eichenrahmen Silber'],
  ['en', { model: 'K1', color: 'pink' }, 'Oak Frame Burnished Bronze'],
  ['de', { model: 'K1', color: 'pink', modelName: 'my frame' }, 'My Frame'],
  ['en', { model: 'K2', color: 'silver', modelName: 'new-old frame' }, 'New-Old Frame'],
])('in %s, %j is called %s', (language, frame, name) => {
  expect(attachLocalizedFrameName(frame, specs, language, colors).modelName).toBe(name);
});
