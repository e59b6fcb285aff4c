import { fileOf, getMD5 } from './friendMedia';

test.each([
  ['12345/678_0a1b2c.jpg', '0a1b2c'],
  ['abc_def.jpg', 'abc_def'],
  ['12345/678_0a1b2c.jpg.DELETED', '0a1b2c.jpg'],
  [undefined, ''],
])('the comments on %s are filed under "%s"', (id, key) => {
  expect(getMD5(id)).toBe(key);
});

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
