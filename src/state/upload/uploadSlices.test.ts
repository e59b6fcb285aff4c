import { type Action, STATE_RESTORED } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PickedAsset } from '@/core/records/assetRecords';
import { type AssetsState, assets, initialState as noAssets } from './assetsSlice';
import { facebook, initialState as noFacebook } from './facebookSlice';
import { google, initialState as noGoogle } from './googleSlice';
import { initInstaState, instagram } from './instagramSlice';
import { shareExtension } from './shareExtensionSlice';
import { initialState as idle, type UploadState, upload } from './uploadSlice';

jest.useFakeTimers({ now: 1_700_000_000_400 });

const a = { fullFilePath: 'a', caption: 'A' };
const b = { fullFilePath: 'b' };
const queuedMeta = { status: 'queue', statusLabel: 'Queued.', progress: 0 };
const doneMeta = { fullFilePath: 'a', status: 'completed', statusLabel: 'Uploaded.' };

const requested: UploadState = {
  items: [a, b],
  meta: idle.meta,
  receivers: ['ann'],
  friends: ['ann'],
  playlistIds: [5],
  albumId: 0,
  previousOriginalItems: {},
  totalItems: 2,
};
const started: UploadState = {
  ...requested,
  items: [
    { ...a, meta: queuedMeta },
    { ...b, meta: queuedMeta },
  ],
  meta: { ...idle.meta, loading: true },
};

describe('upload', () => {
  test.each<[string, UploadState, Action, Partial<UploadState>]>([
    [
      'a request replaces the queue',
      { ...started, lastUpdate: 7, isSocialUpload: true },
      { type: types.UPLOAD_ITEMS, payload: { items: [b], playlistIds: [6], resolve: () => {} } },
      {
        items: [b],
        meta: started.meta,
        friends: [],
        playlistIds: [6],
        albumId: 0,
        totalItems: 1,
        previousOriginalItems: { items: [b], playlistIds: [6], albumId: 0 },
      },
    ],
    [
      'a repeated request keeps the count',
      requested,
      { type: types.UPLOAD_ITEMS, payload: { items: [b], friends: ['ann'], playlistIds: [5], retry: true } },
      { ...requested, items: [b], previousOriginalItems: expect.anything() },
    ],
    ['the start queues every file', requested, { type: types.UPLOAD_ITEM_STARTED }, started],
    [
      'a result moves one file on',
      started,
      {
        type: types.UPLOAD_ITEMS_STATE_CHANGED,
        payload: { elapsed: 1, item: { status: 'completed', fullFilePath: 'a', progress: 1 } },
      },
      {
        ...started,
        items: [
          { ...a, meta: { status: 'completed', fullFilePath: 'a', progress: 1 } },
          { ...b, meta: queuedMeta },
        ],
        meta: { error: '', status: 'uploading', loading: true, elapsed: 1 },
      },
    ],
    [
      'its label follows',
      started,
      { type: types.SAVE_UPLOADED_META, payload: doneMeta },
      {
        ...started,
        items: [
          { ...a, meta: { ...doneMeta, loading: false, error: '', progress: 1 } },
          { ...b, meta: queuedMeta },
        ],
        lastUpdate: 1_700_000_000,
      },
    ],
    [
      'the end empties the queue',
      started,
      { type: types.UPLOAD_SUCCESS },
      {
        items: [],
        meta: { error: '', status: 'completed', loading: false, elapsed: 0 },
        receivers: ['ann'],
        totalItems: 0,
        socialUploadStatus: 'completed',
        isSocialUpload: false,
      },
    ],
    [
      'a failure keeps the count',
      started,
      { type: types.UPLOAD_ITEMS_ERROR, payload: { error: 'broken' } },
      {
        items: [],
        meta: { error: 'broken', status: 'error', loading: false, elapsed: 0 },
        receivers: ['ann'],
        totalItems: 2,
      },
    ],
    [
      'an end that is told twice forgets nothing',
      { ...idle, handedOver: { count: 2, playlistIds: [5], at: 1 } },
      { type: types.UPLOAD_ALL_CANCELLED },
      { ...idle, handedOver: { count: 2, playlistIds: [5], at: 1 } },
    ],
    ['a cancelled job leaves nothing', started, { type: types.UPLOAD_ALL_CANCELLED }, idle],
  ])('%s', (_name, state, action, expected) => {
    expect(upload(state, action)).toEqual(expected);
  });

  test('only the changed file is a new record', () => {
    const next = upload(started, { type: types.SAVE_UPLOADED_META, payload: doneMeta });
    expect(next.items[1]).toBe(started.items[1]);
  });
});

describe('assets', () => {
  const done = { loading: false, error: '' };
  const picked: PickedAsset = { uri: 'x/1', key: 'k1', caption: 'Sea', meta: done };
  const video: PickedAsset = { uri: 'v', key: 'kv', type: 'video', duration: 90, startTime: 0, endTime: 15 };
  const withAssets = (...list: PickedAsset[]): AssetsState => ({ ...noAssets, assets: list });
  const trimmed = { ...video, isVideoTrimmed: true };

  test.each<[string, AssetsState, Action, AssetsState]>([
    [
      'picks are added once, behind the others',
      withAssets(picked, { ...picked, uri: 'edited', baseUri: 'original' }),
      {
        type: types.GET_ASSETS_SUCCESS,
        payload: {
          assets: [
            { uri: 'x/1' },
            { uri: 'original' },
            { uri: 'x/2.jpg', fullFilePath: '/tmp/2.jpg' },
            { uri: 'x/2.jpg' },
          ],
        },
      },
      withAssets(
        picked,
        { ...picked, uri: 'edited', baseUri: 'original' },
        {
          uri: 'x/2.jpg',
          fullFilePath: '/tmp/2.jpg',
          key: '1700000000400_x2jpg',
          fileName: '2.jpg',
          meta: done,
        },
      ),
    ],
    [
      'a longer limit opens a window that nobody chose',
      withAssets(video),
      { type: types.UPDATE_ASSET_VIDEOLENGTH, payload: 60 },
      withAssets({ ...video, endTime: 60 }),
    ],
    [
      'a chosen window stays while it fits',
      withAssets({ ...trimmed, startTime: 70, endTime: 85 }),
      { type: types.UPDATE_ASSET_VIDEOLENGTH, payload: 60 },
      withAssets({ ...trimmed, startTime: 70, endTime: 85 }),
    ],
    [
      'a chosen window stays chosen when it is only looked at',
      withAssets(trimmed),
      {
        type: types.TRIMED_VIDEO_LENGTH,
        payload: { key: 'kv', startTime: 0, endTime: 15, isVideoTrimmed: false },
      },
      withAssets({ ...trimmed, meta: done }),
    ],
    [
      'a chosen window is cut from its start',
      withAssets({ ...trimmed, startTime: 10, endTime: 80 }),
      { type: types.UPDATE_ASSET_VIDEOLENGTH, payload: 60 },
      withAssets({ ...trimmed, startTime: 10, endTime: 70 }),
    ],
    [
      'an edited source is found by its former address',
      withAssets({ ...picked, type: 'image/jpeg' }),
      { type: types.UPDATE_SELECTED_ASSET_SOURCE, payload: { key: 'k1', uri: 'new', type: 'image/png' } },
      withAssets({ ...picked, uri: 'new', type: 'image/png', caption: undefined, baseUri: 'x/1' }),
    ],
    [
      'a second edit keeps the first source',
      withAssets({ ...picked, uri: 'once', edited: true, rawURI: 'x/1' }),
      {
        type: types.ADD_EDITED_ASSET_SOURCE,
        payload: { key: 'k1', phAsset: 'twice', imglyPath: '', mediaType: 'image' },
      },
      withAssets({ ...picked, uri: 'twice', edited: true, rawURI: 'x/1' }),
    ],
    [
      'a removed item goes together with the export that held it',
      { ...withAssets(picked, video), exportedAssets: [a] },
      { type: types.REMOVE_ASSETS, payload: { asset: { ...picked } } },
      withAssets(video),
    ],
    [
      'no screen comes back to what an ended process has left',
      withAssets(picked),
      { type: STATE_RESTORED } as never,
      noAssets,
    ],
    [
      'more that does not fit on the phone takes nothing away',
      withAssets(picked),
      { type: types.GET_ASSETS_ERROR, payload: { error: 'no space' } },
      { assets: [picked], meta: { loading: false, error: 'no space' } },
    ],
  ])('%s', (_name, state, action, expected) => {
    expect(assets(state, action)).toEqual(expected);
  });
});

test('a Google source that feeds a playlist of the connected account is marked', () => {
  const connected = { ...noGoogle, auth: { email: 'ann@x' }, albums: [{ id: 'one' }, { id: 'two' }] };
  const state = google(connected, {
    type: types.GET_DYNAMIC_PLAYLISTS_SUCCESS,
    payload: {
      google: [
        { playlistId: 1, googleId: 'ann@x', albumId: 'one' },
        { playlistId: 2, googleId: 'bob@x', albumId: 'two' },
        { playlistId: 3, googleId: 'ann@x', filters: { mediaTypeFilter: { mediaTypes: ['PHOTO'] } } },
      ],
    },
  });
  expect(state.albums.map(({ alreadySynced }) => alreadySynced)).toEqual([true, undefined]);
  expect(state.allPhotos.alreadySynced).toBe(true);
});

test('a Google album page that comes twice adds its items once, with the URL that still works', () => {
  const page = (baseUrl: string): Action => ({
    type: types.GET_GOOGLE_ALBUM_CONTENT_SUCCESS,
    payload: { id: 'one', mediaItems: [{ id: 'p', mimeType: 'image/png', baseUrl }], nextPageToken: '' },
  });
  const [album] = google(google({ ...noGoogle, albums: [{ id: 'one' }] }, page('old')), page('new')).albums;
  expect(album).toMatchObject({ mediaItems: [{ id: 'p', baseUrl: 'new' }], count: 1 });
});

test('Facebook keeps albums and groups that have photos, and no address with the access token', () => {
  const connected = { ...noFacebook, auth: { accessToken: 'secret' } };
  const { albums, photos } = facebook(connected, {
    type: types.GET_FACEBOOK_ALBUMS_SUCCESS,
    payload: {
      albums: [
        { id: '1', name: 'Sea', photos: { data: [{}] }, count: 3 },
        { id: '2', name: 'Empty', photos: { data: [] } },
      ],
      photos: { uploaded: [], tagged: [{ id: '9', picture: 'small', images: [{ source: 'large' }] }] },
    },
  });
  expect(albums).toMatchObject([{ id: '1', title: 'Sea', mediaItemsCount: 3, mediaItems: [] }]);
  expect(photos).toMatchObject([
    { id: 'TAGGED', coverPhotoBaseUrl: 'small', mediaItems: [{ baseUrl: 'large' }] },
  ]);
  expect(JSON.stringify([albums, photos])).not.toContain('secret');
});

test('Instagram and the share extension keep secrets in their one place or not at all', () => {
  const signedIn = instagram(initInstaState, {
    type: types.SET_INSTAGRAM_INFO,
    payload: { id: '1', token: 'secret' },
  });
  expect(signedIn.auth).toEqual({ userInfo: { id: '1' }, accessToken: 'secret' });
  const shared = shareExtension(undefined, {
    type: types.SET_SHARE_EXT,
    payload: { credentials: 'secret', storageAccess: true },
  });
  expect(JSON.stringify(shared)).not.toContain('secret');
  expect(shared.storageAccess).toBe(true);
});
