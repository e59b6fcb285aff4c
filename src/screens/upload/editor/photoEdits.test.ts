/*
 * Checks photo edits as plain data, without rendering: how marks follow turns and mirroring, what
 * has to be drawn, which item a finger finds, which pixels a crop saves and what the color matrix
 * does to a pixel. Most cases start from unedited and replace only what they need. The color cases
 * run on plain values and again on linear light.
 */
import { cropPixels } from '@/platform/photoEditing/cropPixels';
import { colorMatrix, type PhotoColors, unadjusted } from './colorMatrix';
import { findItem } from './items/findItem';
import {
  isPainted,
  isReshaped,
  mirror,
  type PhotoEdits,
  resetShape,
  turn,
  unedited,
  withRatio,
} from './photoEdits';
import type { Item } from './photoMarks';

const photo = { width: 1600, height: 1200 };

test('a mark stays on its spot through turns and mirroring, and Reset keeps it', () => {
  const stroke = { ink: 'red' as const, size: 2, unit: 1, points: [{ x: 0.25, y: 0.125 }] };
  const band = { shape: 'band' as const, at: { x: 0.25, y: 0.125 }, size: 20, unit: 1, angle: 30 };
  const drawn: PhotoEdits = { ...unedited, filter: 'plum', strokes: [stroke], focus: band };
  // The point goes from (0.25, 0.125) to (0.875, 0.25) by the turn, (0.125, 0.25) by the mirror
  // and (0.75, 0.125) by the last turn. The angle goes 30, 120, 240, 330. On a mirrored photo a
  // turn adds 3, so turns ends at (1 + 3) % 4 = 0.
  const changed = turn(mirror(turn(withRatio(drawn, { width: 16, height: 9 }, photo))));

  expect(changed.strokes[0]?.points).toEqual([{ x: 0.75, y: 0.125 }]);
  expect(changed.focus).toEqual({ ...band, at: { x: 0.75, y: 0.125 }, angle: 330 });
  expect(changed).toMatchObject({ turns: 0, isMirrored: true });
  expect(resetShape(turn(changed))).toEqual(drawn);
  expect(isReshaped(turn(turn(turn(turn(drawn)))))).toBe(false);
});

const placed = { at: { x: 0.5, y: 0.5 }, size: 40, unit: 1, angle: 0 };
const heart = (x: number, angle = 0): Item => ({ ...placed, sticker: 'heart', at: { x, y: 0.5 }, angle });

test.each<[what: string, edits: Partial<PhotoEdits>, isPainted: boolean]>([
  ['a crop', { crop: { x: 0, y: 0, width: 0.5, height: 1 } }, false],
  ['a text that was emptied', { items: [{ ...placed, text: ' ', ink: 'red' }] }, false],
  ['a sticker', { items: [heart(0.5)] }, true],
  ['a focus', { focus: { ...placed, shape: 'circle' } }, true],
  ['an overlay', { overlay: 'grain' }, true],
  ['a frame', { border: 'wood' }, true],
])('whether %s has to be drawn to be saved', (_what, edits, wanted) => {
  expect(isPainted({ ...unedited, ...edits })).toBe(wanted);
});

test('a finger finds the uppermost item beneath it, as it lies turned on a wide photo', () => {
  const items = [heart(0.5), heart(0.5, 45), heart(0.9)];
  const find = (x: number, y: number) => findItem(items, { x, y }, { width: 2000, height: 1000 }, 1);
  // Each heart reaches 0.2 + 0.05 shorter sides from its middle along its own axes. (0.6, 0.7)
  // lies 0.2 away both ways, inside the upright heart, but 0.28 along an axis of the turned one.
  // (0.5, 0.8) lies 0.3 below, outside the upright heart, but only 0.21 along each turned axis.
  expect([find(0.5, 0.5), find(0.6, 0.7), find(0.5, 0.8), find(0.2, 0.5)]).toEqual([1, 0, 1, -1]);
});

test('a ratio is that of the saved pixels, also on a turned photo', () => {
  // Turned, the photo is 1200 by 1600, so 16 to 10 takes the full width and 750 of the height.
  const edits = withRatio(turn(unedited), { width: 16, height: 10 }, photo);
  expect(cropPixels(photo, edits, 4000).size).toEqual({ width: 1200, height: 750 });
  expect(cropPixels(photo, edits, 600).size).toEqual({ width: 600, height: 375 });
});

test('rounding never takes a crop over the edge, which phones refuse', () => {
  const crop = { x: 0.5, y: 0.5, width: 0.5, height: 0.5 };
  // Half of 101 is 50.5: rounding both origin and width up would end at 102.
  const { area } = cropPixels({ width: 101, height: 51 }, { ...unedited, crop }, 4000);
  expect([area.originX + area.width, area.originY + area.height]).toEqual([101, 51]);
});

/** One pixel through the matrix, as a renderer of that kind sends it. */
function filtered(pixel: number[], colors: PhotoColors, isLinear: boolean) {
  const gamma = isLinear ? 2.2 : 1;
  const matrix = colorMatrix(colors, isLinear);
  // The matrix has five columns: three colors, alpha, and a constant that is added. Alpha and the
  // constant are both 1 here.
  const input = [...pixel.map(value => (value / 255) ** gamma), 1, 1];
  return [0, 5, 10].map(row => {
    const sum = input.reduce((total, value, column) => total + value * (matrix[row + column] ?? 0), 0);
    // Clamping comes before the root, since a negative sum would give NaN.
    return Math.round(255 * Math.min(1, Math.max(0, sum)) ** (1 / gamma));
  });
}

describe.each([false, true])('with filters on linear light: %s', isLinear => {
  test.each<[string, PhotoColors['filter'], Partial<PhotoColors['adjusted']>, number[], number[]]>([
    ['nothing changes nothing', undefined, {}, [200, 100, 30], [200, 100, 30]],
    ['black takes the shadow tone', 'deepblue', {}, [0, 0, 0], [4, 13, 69]],
    ['white takes the light tone', 'deepblue', {}, [255, 255, 255], [108, 196, 255]],
    ['brightness dims by half', undefined, { brightness: -100 }, [100, 60, 20], [50, 30, 10]],
    ['brightness saves a dark photo', undefined, { brightness: 100 }, [65, 52, 26], [165, 132, 66]],
    ['contrast leaves middle grey', undefined, { contrast: -100 }, [128, 128, 128], [128, 128, 128]],
  ])('%s', (_what, filter, adjusted, pixel, result) => {
    expect(filtered(pixel, { filter, adjusted: { ...unadjusted, ...adjusted } }, isLinear)).toEqual(result);
  });

  test('contrast does not black out a dark photo that was brightened', () => {
    const adjusted = { ...unadjusted, brightness: 100, contrast: 100 };
    const [red = 0] = filtered([65, 65, 65], { filter: undefined, adjusted }, isLinear);
    // Brightness alone lifts 65 to 165 in the table above, so full contrast may cost hardly
    // anything.
    expect(red).toBeGreaterThan(160);
  });

  test.each([undefined, 'sunset'] as const)('no saturation leaves grey (filter: %s)', filter => {
    const grey = filtered(
      [200, 100, 30],
      { filter, adjusted: { ...unadjusted, saturation: -100 } },
      isLinear,
    );
    // One distinct value means that red, green and blue came out equal.
    expect(new Set(grey).size).toBe(1);
  });
});
