/*
 * Checks three things against fixed results: the colour arithmetic, the lookup of palette names
 * and the steps on the font-size scale. The calls in both tables run while the tables are built,
 * so an exception there would stop the file instead of failing one row.
 */
import {
  basicColor,
  color,
  darken,
  lighten,
  paletteEntry,
  resolveColor,
  transparentize,
} from './colorPalette';
import { fontSizes } from './fontSizes';

// Ten percent of 255 is 25.5, which Math.round takes to 26 upwards but to -25 downwards: '#000'
// becomes '#1a1a1a', '#fff' becomes '#e6e6e6'.
test.each([
  [lighten('#000000', 15), '#262626'],
  [lighten('#FFFFFF', 10), '#ffffff'],
  [lighten('#000', 10), '#1a1a1a'],
  [darken('#fff', 10), '#e6e6e6'],
  [darken('#08829D', 10), '#006984'],
  [lighten('08829D', 0), '#08829d'],
  [transparentize('#11151C', 96), 'rgba(17, 21, 28, 0.04)'],
  [transparentize('#FFFFFF', 100), 'rgba(255, 255, 255, 0)'],
  [transparentize('#003152', 0), 'rgba(0, 49, 82, 1)'],
])('colour arithmetic gives %s', (actual, expected) => {
  expect(actual).toBe(expected);
});

test('the product palette replaces some basic colours, and other values pass through it', () => {
  expect([color.red, basicColor.red]).toEqual(['#ED4740', '#EB5649']);
  expect(resolveColor('red')).toBe('#ED4740');
  expect(resolveColor('#3C4043')).toBe('#3C4043');
  // The palette object also holds functions, and the lookup map takes only its strings.
  expect(paletteEntry('lighten')).toBeUndefined();
});

test.each([
  [fontSizes.smaller('base', 2), 'xsmall'],
  [fontSizes.smaller('small', 5), 'xxxsmall'],
  [fontSizes.larger('large', 5), 'xxlarge'],
  [fontSizes.smaller('xmedium', 1), 'xxxsmall'],
  [fontSizes.larger('xmedium', 1), 'xxxsmall'],
])('a step on the font-size scale gives %s', (actual, expected) => {
  expect(actual).toBe(expected);
});
