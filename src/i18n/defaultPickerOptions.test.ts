import { applyLimits } from '@/platform/mediaPicker/selectionLimits';
import { defaultPickerOptions } from './defaultPickerOptions';

test('a pick for nothing in particular ends at a hundred photos and ten videos, and says so', () => {
  const many = (type: string) => Array.from({ length: 150 }, (_item, index) => ({ uri: type + index, type }));
  const picks = [...many('image/jpeg'), ...many('video/mp4')];
  const { accepted, notices } = applyLimits(picks, [], defaultPickerOptions());
  expect(accepted).toHaveLength(110);
  expect(notices).toEqual([expect.stringContaining('100'), expect.stringContaining('10')]);
});
