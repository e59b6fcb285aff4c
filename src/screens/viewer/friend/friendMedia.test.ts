/*
 * Checks under which kind and name an item is saved: the URL's query and folders go, and nothing
 * yields "default".
 */
import { fileOf } from './friendMedia';

test.each([
  [{ previewUrl: 'https://media.example/12/12_ab_PREVIEW.jpg?signature=a/b' }, 'photo', '12_ab.jpg'],
  [
    { mediaKey: 'video:12/12_ab.mp4', previewUrl: 'still', videoUrl: 'https://media.example/12/12_ab.mp4?x' },
    'video',
    '12_ab.mp4',
  ],
  [{}, 'photo', 'default'],
])('%j is saved as the %s %s', (item, kind, fileName) => {
  expect(fileOf(item)).toMatchObject({ kind, fileName });
});
