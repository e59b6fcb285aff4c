/*
 * Checks how a bezel image is chosen, how its name is cut from the URL, and how its measures are
 * scaled to a frame of a given long side. These are plain functions, so no store or rendering is
 * needed.
 */
import { bezelNameOf, fallbackBezel, getBezel, getFrameScreenDimension } from './bezelGeometry';

const images = (color: string) => ({ portrait: `${color}-up.png`, landscape: `${color}-wide.png` });
const specs = {
  K1: { colors: ['oak', 'black'], bezel: { oak: images('oak'), black: images('black') } },
  K2: {},
};

test.each([
  ['its own colour, lying', 'K1', 'black', 2, 'black-wide.png'],
  ['an unknown orientation as upright', 'K1', 'black', 7, 'black-up.png'],
  ["an unknown colour in the model's first", 'K1', 'pink', 1, 'oak-up.png'],
  ['nothing for a model without bezels', 'K2', 'oak', 1, undefined],
  ['nothing for an unknown model', 'K3', 'oak', 1, undefined],
])('finds %s', (_, model, color, orientation, url) => {
  expect(getBezel(model, color, orientation, specs)).toBe(url);
});

test('names a bezel by its file, whatever dots the host and the extension hold', () => {
  // What follows the last slash is k1-oak-portrait.2x.png, and the part before its first dot is
  // the name.
  expect(bezelNameOf('https://cdn.example/v1.2/k1-oak-portrait.2x.png')).toBe('k1-oak-portrait');
});

// Upright, the scale is 300 / 1382, about 0.217: the width 963 becomes 209, and the top border 132
// becomes 28.7, less the allowance of 3, so 25.7. Without dimensions the borders are 0, each inset
// is -3 and the screen grows to 306.
test.each([
  [
    'an upright frame by its height',
    fallbackBezel.portrait,
    1,
    [209, 300],
    [157.7, 247.4],
    [25.7, 27, 25.7, 25.7],
  ],
  [
    'a lying frame by its width',
    fallbackBezel.landscape,
    2,
    [300, 209.1],
    [248.3, 158.6],
    [25.2, 25.2, 26, 25.6],
  ],
  ['a bezel without dimensions to a square', undefined, 1, [300, 300], [306, 306], [-3, -3, -3, -3]],
])(
  'scales %s, with the screen reaching under the bezel',
  (_, bezelDimensions, orientation, frame, screen, insets) => {
    const drawn = getFrameScreenDimension({
      bezelDimensions,
      orientation,
      frameMaxSize: 300,
      bezelAllowance: 3,
    });
    const rounded = (...values: number[]) => values.map(value => Number(value.toFixed(1)));
    expect(rounded(drawn.frameWidth, drawn.frameHeight)).toEqual(frame);
    expect(rounded(drawn.frameScreenWidth, drawn.frameScreenHeight)).toEqual(screen);
    expect(rounded(drawn.paddingTop, drawn.paddingBottom, drawn.paddingLeft, drawn.paddingRight)).toEqual(
      insets,
    );
  },
);
