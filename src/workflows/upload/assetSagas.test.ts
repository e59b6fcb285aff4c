import { type RunSagaOptions, runSaga, type SagaIterator } from 'redux-saga';
import { Lumora } from '@/api/lumora';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { PickedAsset, PickerOptions } from '@/core/records/assetRecords';
import { UP_INTENT_EVENT, UP_INTENT_GIFTING, type UploadIntent } from '@/core/records/uploadRecords';
import { systemAlert } from '@/platform/systemAlert';
import { assets } from '@/state/upload/assetsSlice';
import { runHandler } from '../testing/runHandler';
import { assetBindings, exportAssets, getAssetsSaga } from './assetSagas';

const MEGABYTE = 1_000_000;

jest.mock('@/platform/deviceInfo', () => ({
  deviceInfo: { freeDiskSpace: async () => 500_000_000, platformLevel: 34 },
}));
jest.mock('@/platform/analytics', () => ({ analytics: { logEvent: jest.fn() } }));
jest.mock('@/platform/systemAlert', () => ({ systemAlert: { alert: jest.fn() } }));
jest.mock('@/api/lumora', () => ({
  Lumora: {
    imagePicker: {
      getAssets: jest.fn(),
      getCameraAsset: jest.fn(),
      getSocialAssets: async (items: unknown) => items,
      exportAssets: jest.fn(async () => []),
    },
  },
}));
const mockLater: Action[] = [];
jest.mock('./uploaderFactory', () => ({ dispatchLater: (action: Action) => mockLater.push(action) }));

const extendedVideo = (max_video_length?: number) => ({
  features: ['extended_video'],
  config: { max_video_length },
});

interface Situation {
  config?: object;
  queue?: object[];
}

async function run(
  saga: typeof getAssetsSaga | typeof exportAssets,
  payload: object,
  situation: Situation = {},
) {
  const dispatched: string[] = [];
  const state = {
    network: { isConnected: true },
    upload: { items: situation.queue ?? [] },
    user: { config: situation.config },
    settings: { optimizeUpload: {} },
  };
  const io: RunSagaOptions<Action, unknown> = {
    dispatch: (action: Action) => dispatched.push(action.type),
    getState: () => state,
  };
  await runSaga(io, saga as (action: object) => SagaIterator, { payload }).toPromise();
  return dispatched;
}

/** Opens the picker and answers for the user. */
async function pick(picks: PickedAsset[], options: PickerOptions = {}, situation: Situation = {}) {
  const resolve = jest.fn();
  mockLater.length = 0;
  await run(getAssetsSaga, { options, resolve }, situation);
  const [asked, , onPicked, onFailed] = jest.mocked(Lumora.imagePicker.getAssets).mock.calls[0] ?? [];
  try {
    onPicked?.(picks);
  } catch (error) {
    onFailed?.(error);
  }
  return { asked, resolve };
}

const photo = (fileSize: number | string): PickedAsset => ({ uri: 'p', type: 'image/jpeg', fileSize });
const video = (duration: number): PickedAsset => ({ uri: 'v', type: 'video/mp4', duration });
const success = (...assets: PickedAsset[]): Action[] => [
  { type: types.CLEAR_SELECTED_ASSETS },
  { type: types.GET_ASSETS_SUCCESS, payload: { assets } },
];

test.each<[string, PickedAsset[], Action[], boolean]>([
  ['a photo stays as it is', [photo('5')], success(photo('5')), true],
  [
    'videos get the longest window',
    [video(40), video(10)],
    success({ ...video(40), startTime: 0, endTime: 15 }, { ...video(10), startTime: 0, endTime: 10 }),
    true,
  ],
  [
    'vanished files are told, the others go on',
    [photo(1), { uri: '', removedItemCount: 1 }],
    [
      { type: types.SHOW_TOAST, payload: { text: '1 of your selected photo(s) no longer exists.' } },
      ...success(photo(1)),
    ],
    true,
  ],
  [
    'a file that cannot be read is refused by name',
    [{ uri: 'x', unreadableFile: 'a.heic' }],
    [{ type: types.SHOW_TOAST_ERROR, payload: { text: 'Format not supported (a.heic)' } }],
    false,
  ],
  ['room for half as much again is enough', [photo(333 * MEGABYTE)], success(photo(333 * MEGABYTE)), true],
])('%s', async (_name, picks, expected, isAnswered) => {
  const { resolve } = await pick(picks);
  expect(mockLater).toEqual(expected);
  expect(resolve).toHaveBeenCalledTimes(isAnswered ? 1 : 0);
});

test.each<[string, Action, string[]]>([
  ['the library', { type: types.GET_ASSETS, payload: {} }, ['new']],
  ['the camera', { type: types.GET_CAMERA_ASSETS, payload: { options: { mediaType: 'photo' } } }, ['new']],
  ['an outside source', { type: types.GET_SOCIAL_ASSETS, payload: { items: [{ uri: 'new' }] } }, ['new']],
  ['the preview', { type: types.GET_ASSETS, payload: { origin: 'preview' } }, ['former', 'new']],
])('what was picked for another task stays out of a pick from %s', async (_name, request, expected) => {
  mockLater.length = 0;
  const handler = assetBindings.find(({ type }) => type === request.type)?.handler;
  const former: Action = { type: types.GET_ASSETS_SUCCESS, payload: { assets: [{ uri: 'former' }] } };
  const { dispatch, getState, task } = runHandler(handler as never, request, {
    assets: assets(undefined, former),
    network: { isConnected: true },
  });
  await task?.toPromise();
  const uris = () => getState().assets.assets.map(({ uri }) => uri);
  const { getAssets, getCameraAsset } = jest.mocked(Lumora.imagePicker);
  const onPicked = (getAssets.mock.calls[0] ?? getCameraAsset.mock.calls[0])?.[2];
  // Until the user has chosen, the picker may still be closed.
  if (onPicked) expect(uris()).toEqual(['former']);
  onPicked?.([{ uri: 'new' }]);
  mockLater.forEach(dispatch);
  expect(uris()).toEqual(expected);
});

test('a pick that does not fit on the phone is refused', async () => {
  const { resolve } = await pick([photo(400 * MEGABYTE)]);
  expect(mockLater.map(({ type }) => type)).toEqual([
    types.SHOW_TOAST_ERROR,
    types.GET_ASSETS_ERROR,
    types.HIDE_LOADING,
  ]);
  expect(resolve).not.toHaveBeenCalled();
});

test.each<[string, PickerOptions, object | undefined, number, string]>([
  ['a plain account', {}, undefined, 15, 'Video longer than 15 seconds will be trimmed'],
  ['extended video', {}, extendedVideo(600), 600, 'Video longer than 10 minutes will be trimmed'],
  [
    'extended video without a length',
    {},
    extendedVideo(),
    15,
    'Video longer than 15 seconds will be trimmed',
  ],
  ['one minute', {}, extendedVideo(60), 60, 'Video longer than 1 minute will be trimmed'],
  [
    'a gift',
    { intent: UP_INTENT_GIFTING, maxVideoLength: 60 },
    undefined,
    60,
    'Video longer than 15 seconds will be trimmed',
  ],
])('video length of %s', async (_name, options, config, maxVideoLength, alertBody) => {
  const { asked } = await pick([], options, { config });
  expect(asked).toMatchObject({ maxVideoLength, alertBody });
});

test('while an upload runs the picker stays closed and the monitor is offered', async () => {
  const dispatched = await run(getAssetsSaga, {}, { queue: [{}] });
  expect(dispatched).toEqual([types.SHOW_UPLOAD_PROGRESS_DIALOGUE, types.HIDE_LOADING]);
  expect(Lumora.imagePicker.getAssets).not.toHaveBeenCalled();
  expect(jest.mocked(systemAlert.alert).mock.calls[0]?.[0]).toBe('Upload in Progress');
});

test.each<[UploadIntent | undefined, number, boolean]>([
  [undefined, 15, false],
  [UP_INTENT_GIFTING, 60, false],
  [UP_INTENT_EVENT, 60, true],
])('an export for %s', async (intent, maxVideoLength, isEvent) => {
  await run(exportAssets, { items: [], intent });
  expect(Lumora.imagePicker.exportAssets).toHaveBeenCalledWith([], true, true, maxVideoLength, isEvent);
});
