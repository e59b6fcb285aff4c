import type { UploadItem } from '@/core/records/uploadRecords';
import type { UploadPreviewParams } from '@/navigation/params/uploadRouteParams';
import { destinationOf } from './uploadDestination';

const items: UploadItem[] = [{ fullFilePath: 'a' }];
const DEFAULT_ALBUM = 9;
const handBack = () => {};

const to = (request: object) => ({
  kind: 'upload',
  request: { items, playlistIds: [], friends: [], albumId: DEFAULT_ALBUM, ...request },
});
const choice = (params: object) => ({
  kind: 'choice',
  params: { items, filterByFrame: false, frameId: 0, origin: '', ...params },
});

test.each<[opener: string, params: UploadPreviewParams, destination: object]>([
  ['the Photos tab', { origin: 'tabBarAddPhoto' }, choice({ origin: 'tabBarAddPhoto' })],
  [
    'the Frames tab',
    { origin: 'tabBarAddPhoto', frameId: 4 },
    choice({ filterByFrame: true, frameId: 4, origin: 'tabBarAddPhoto' }),
  ],
  ['an upload reminder', { source: 'remote_push' }, choice({})],
  ['a playlist', { playlistId: 5, remaining: 3 }, to({ playlistIds: [5] })],
  [
    'a to-do without a playlist',
    { mobileOnboarding: 'addPhotoTodo', onFinishPreview: handBack },
    { kind: 'opener' },
  ],
  ['an album', { albumId: 7 }, to({ albumId: 7 })],
  ['a friend', { friend: 'ann@mail.example' }, to({ friends: ['ann@mail.example'] })],
  ['a new playlist', { onFinishPreview: handBack }, { kind: 'opener' }],
  [
    'the content of a gift',
    { playlistId: 5, intent: 'UP_INTENT_GIFTING', onFinishPreview: handBack },
    to({ playlistIds: [5] }),
  ],
  [
    'a gift greeting',
    { previewMode: 'UPLOAD_PREVIEW_SINGLE', intent: 'UP_INTENT_GIFTING', onFinishPreview: handBack },
    { kind: 'opener' },
  ],
  ['a playlist and an album at once', { playlistId: 5, albumId: 7 }, to({ playlistIds: [5], albumId: 7 })],
])('photos for %s', (_opener, params, destination) => {
  expect(destinationOf(params, items, DEFAULT_ALBUM)).toEqual(destination);
});
