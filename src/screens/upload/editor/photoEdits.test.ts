import { cropPixels } from '@/platform/photoEditing/cropPixels';
import { colorMatrix, type PhotoColors, unadjusted } from './colorMatrix';
import { isReshaped, mirror, type PhotoEdits, resetShape, turn, unedited, withRatio } from './photoEdits';

const photo = { width: 1600, height: 1200 };

test('a mark stays on its spot through turns and mirroring, and Reset keeps it', () => {
  const stroke = { ink: 'red' as const, size: 2, unit: 1, points: [{ x: 0.25, y: 0.125 }] };
  const drawn: PhotoEdits = { ...unedited, filter: 'plum', strokes: [stroke] };
  const changed = turn(mirror(turn(withRatio(drawn, { width: 16, height: 9 }, photo))));

  expect(changed.strokes[0]?.points).toEqual([{ x: 0.75, y: 0.125 }]);
  expect(changed).toMatchObject({ turns: 0, isMirrored: true });
  expect(resetShape(turn(changed))).toEqual(drawn);
  expect(isReshaped(turn(turn(turn(turn(drawn)))))).toBe(false);
});

test('a ratio is that of the saved pixels, also on a turned photo', () => {
  const edits = withRatio(turn(unedited), { width: 16, height: 10 }, photo);
  expect(cropPixels(photo, edits, 4000).size).toEqual({ width: 1200, height: 750 });
  expect(cropPixels(photo, edits, 600).size).toEqual({ width: 600, height: 375 });
});

test('rounding never takes a crop over the edge, which phones refuse', () => {
  const crop = { x: 0.5, y: 0.5, width: 0.5, height: 0.5 };
  const { area } = cropPixels({ width: 101, height: 51 }, { ...unedited, crop }, 4000);
  expect([area.originX + area.width, area.originY + area.height]).toEqual([101, 51]);
});

/** One pixel through the matrix, as a renderer of that kind sends it. */
function filtered(pixel: number[], colors: PhotoColors, isLinear: boolean) {
  const gamma = isLinear ? 2.2 : 1;
  const matrix = colorMatrix(colors, isLinear);
  const input = [...pixel.map(value => (value / 255) ** gamma), 1, 1];
  return [0, 5, 10].map(row => {
    const sum = input.reduce((total, value, column) => total + value * (matrix[row + column] ?? 0), 0);
    return Math.round(255 * Math.min(1, Math.max(0, sum)) ** (1 / gamma));
  });
}

describe.each([false, true])('with filters on linear light: %s', isLinear => {
  test.each<[string, PhotoColors['filter'], Partial<PhotoColors['adjusted']>, number[], number[]]>([
    ['nothing changes nothing', undefined, {}, [200, 100, 30], [200, 100, 30]],
    ['black takes the shadow tone', 'deepblue', {}, [0, 0, 0], [4, 13, 69]],
    ['white takes the light tone', 'deepblue', {}, [255, 255, 255], [108, 196, 255]],
    ['brightness scales', undefined, { brightness: 100 }, [100, 60, 20], [150, 90, 30]],
    ['contrast leaves middle grey', undefined, { contrast: -100 }, [128, 128, 128], [128, 128, 128]],
  ])('%s', (_what, filter, adjusted, pixel, result) => {
    expect(filtered(pixel, { filter, adjusted: { ...unadjusted, ...adjusted } }, isLinear)).toEqual(result);
  });

  test.each([undefined, 'sunset'] as const)('no saturation leaves grey (filter: %s)', filter => {
    const grey = filtered(
      [200, 100, 30],
      { filter, adjusted: { ...unadjusted, saturation: -100 } },
      isLinear,
    );
    expect(new Set(grey).size).toBe(1);
  });
});
