/*
 * Checks the description by its finished English text, not by its key, so a wrong key or a
 * placeholder that is not filled shows up as well.
 */
import i18n from '@/i18n/i18n';
import { contentDescription } from './contentDescription';

const [photo, video] = [{ type: 'image/jpeg' }, { type: 'video/mp4' }];

// The last row has 3 picked but 2 in the album, and the total is the larger number.
test.each([
  [[], 0, false, 'Add photos or videos to get the album up and running'],
  [[], 1, false, 'Total 1 item'],
  [[], 5, true, 'Total 5 items'],
  [[photo], 0, true, '1 photo uploading...'],
  [[photo, photo, video], 12, false, 'You added 2 photos and 1 video. Total 12 items'],
  [[video, video, video], 2, false, 'You added 3 videos. Total 3 items'],
])('%j picked, %d in the album, uploading %p: %s', (picked, count, isUploading, text) => {
  const { tl, tp } = contentDescription(picked, count, isUploading);
  expect(i18n.t(tl, tp)).toBe(text);
});
