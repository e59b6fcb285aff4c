import i18n from '@/i18n/i18n';
import { pickerLimits } from '@/screens/upload/shared/pickerLimits';
import { limitNotice } from '../content/AddPlaylistContentButton';
import { stretchWithNewItems } from './useAddSources';

test.each([
  [1, 1, 1, 'Only 1 additional item', 'Only 1 additional item'],
  [5, 5, 5, 'Only 5 additional items', 'Only 5 additional items'],
  [50, 50, 10, 'Only 50 additional items', 'up to 10 video files'],
  [100, 100, 10, 'up to 100 media files', 'up to 10 video files'],
  [1500, 100, 10, 'up to 100 media files', 'up to 10 video files'],
])(
  'with room for %i items the picker takes %i photos and %i videos',
  (room, photos, videos, says, saysOfVideos) => {
    const limits = pickerLimits(room);
    expect(limits).toMatchObject({ maximumImageCount: photos, maximumVideoCount: videos });
    expect(limits.imageSelectionLimit).toContain(says);
    expect(limits.videoSelectionLimit).toContain(saysOfVideos);
  },
);

test.each([
  [2000, /limited to 2000 items\.$/],
  [1999, /Only 1 additional item /],
  [1900, /Only 100 additional items/],
  [1899, /^$/],
  [undefined, /^$/],
])('with %s of 2000 items in the album the notice is %s', (count, notice) => {
  expect(limitNotice(i18n.t, 2000, count) ?? '').toMatch(notice);
});

test('after an addition just the stretch with the new items is read', () => {
  expect(stretchWithNewItems({ offset: 40, sortOrder: 'LEAST_RECENTLY_ADDED' }, 3)).toEqual({
    offset: 40,
    size: 3,
  });
  expect(stretchWithNewItems({ offset: 40, sortOrder: 'CUSTOM' }, 3)).toEqual({ offset: 0, size: 43 });
});
