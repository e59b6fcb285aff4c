import type { FriendActivity } from '@/core/records/friendRecords';
import { viewerParams } from './viewerParams';

const content = {
  photos: ['1/1_aa.jpg', '1/1_bb.mp4', '1/1_cc.jpg.DELETED'],
  previewUrls: ['https://p.example/1/1_bb_PREVIEW.jpg?s', 'https://p.example/1/1_aa_PREVIEW.jpg?s'],
  imageUrls: ['https://p.example/1/1_aa.jpg?s', 'https://p.example/1/1_bb.mp4?s'],
  successKeys: ['video:1/1_bb.mp4', 'photo:1/1_aa.jpg'],
  caption: { '1/1_aa.jpg': 'The pier' },
  metadata: { '1/1_aa.jpg': { orientation: 6 } },
};
const fromJo = { sender: 'jo', receiver: '', username: 'me', timestamp: 20 };

test('an exchange opens at the pressed item, each item with the URLs that hold its key', () => {
  const params = viewerParams({ ...fromJo, mediaExchange: { albumId: 7, content } }, { index: 1 });
  expect(params).toMatchObject({ index: 1, albumId: 7, friend: 'jo', isReceived: true, timestamp: 20 });
  expect(params?.content).toMatchObject([
    { previewUrl: content.previewUrls[1], caption: 'The pier', rotation: 90 },
    { previewUrl: content.previewUrls[0], videoUrl: content.imageUrls[1], caption: '', rotation: 0 },
    { id: '1/1_cc.jpg.DELETED', previewUrl: undefined },
  ]);
  expect(params?.content[0]).not.toHaveProperty('videoUrl');
});

test.each<[string, Partial<FriendActivity['comment']>, string | undefined, object]>([
  ['its photo', { s3key: '1/1_bb.mp4' }, undefined, { index: 1, isDeleted: false }],
  ['the photo that a notification names', { s3key: '1/1_aa.jpg' }, 'cc', { index: 2 }],
  ['the first photo when its own is missing', { s3key: '1/1_zz.jpg' }, undefined, { index: 0 }],
  [
    'its deleted photo',
    { s3key: '1/1_cc.jpg.DELETED', photoUrl: ' ' },
    undefined,
    { index: 2, isDeleted: true },
  ],
  [
    'a photo that only the other side deleted',
    { s3key: '1/1_bb.mp4.DELETED', photoUrl: ' ' },
    undefined,
    { index: 1 },
  ],
])('a comment opens at %s', (_name, fields, md5, expected) => {
  const comment = { comment: 'Nice', sender: 'jo', isSender: true, timestamp: 10, content, ...fields };
  expect(viewerParams({ ...fromJo, comment }, { md5 })).toMatchObject({
    ...expected,
    albumId: -1,
    timestamp: 10,
    contentGroupId: 20,
    isReceived: false,
  });
});

test('a friendship event opens nothing', () => {
  expect(viewerParams({ ...fromJo, connectionEvent: { type: 'send' } })).toBeUndefined();
});
