import { fileToSave, type SavableItem, safeFileName } from './fileToSave';

const signed = (name: string) => `https://media.example/7/${name}?signature=a/b`;

test.each<[SavableItem, string, string, string]>([
  [{ filename: 'My%20Photo.jpg', originalUrl: 'full', previewUrl: 'small' }, 'full', 'photo', 'My Photo.jpg'],
  [{ filename: '100%.jpg', originalUrl: '', previewUrl: 'small' }, 'small', 'photo', '100%.jpg'],
  [{ category: 'zyr', originalUrl: signed('IMG_0042.jpg') }, signed('IMG_0042.jpg'), 'photo', 'IMG_0042.jpg'],
  [
    { category: 'zyr', mediaType: 'video', videoUrl: 'clip', originalUrl: signed('clip_0077.mp4') },
    'clip',
    'video',
    '0077.mp4',
  ],
  [{ category: 'sns', uniqueHtmlId: 'album-4711-9:3', originalUrl: 'full' }, 'full', 'photo', '4711.jpg'],
])('%j is saved from %s as the %s %s', (item, url, kind, fileName) => {
  expect(fileToSave(item)).toEqual({ url, kind, fileName });
});

test.each([
  ['..%2F..%2Fstate.db.jpg', 'state.db.jpg'],
  ['..\\..\\lake.png', 'lake.png'],
  // The system would read a remaining escape once more.
  ['..%252Flake.jpg', '_2Flake.jpg'],
  ['la%00ke%0A.jpg', 'lake.jpg'],
  ['..', 'default.jpg'],
  ['folder/', 'default.jpg'],
  ['lake?size=2#top', 'lake_size=2_top.jpg'],
])('the name %s stays in its folder as %s', (filename, expected) => {
  expect(safeFileName(fileToSave({ filename }).fileName, 'photo')).toBe(expected);
});
