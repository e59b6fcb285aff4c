/*
 * Drives upload jobs from the request to the emptied queue, with the real sagas, uploader and
 * upload state, while the engine and the service are mocked. A test sends a job with `start`,
 * plays the engine's part with `emit`, and then checks the state, the toasts, the navigation and
 * the order of the logged actions. The store, the uploader and the log are shared by all tests, so
 * each test begins with a reset of the upload state. Time is faked: the uploader's pauses pass
 * only when a test advances the clock.
 */
import { applyMiddleware, combineReducers, createStore, type Reducer } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { all, takeLatest } from 'redux-saga/effects';
import { Lumora } from '@/api/lumora';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { UploadRequest } from '@/core/records/uploadRecords';
import { ToasterService } from '@/core/toasterService';
import type { Navigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { mediaPicker } from '@/platform/mediaPicker';
import { uploadEngine } from '@/platform/uploadEngine';
import type { UploadChannel, UploadEvent, UploadListener } from '@/platform/uploadEngine/types';
import { playlists } from '@/state/playlists/playlistsSlice';
import type { RootState } from '@/state/rootState';
import { assets } from '@/state/upload/assetsSlice';
import { shareExtension } from '@/state/upload/shareExtensionSlice';
import { upload } from '@/state/upload/uploadSlice';
import { connectUploader, UploaderFactory } from './uploaderFactory';
import { uploadBindings } from './uploadSagas';

jest.mock('@/platform/analytics', () => ({ analytics: { logEvent: jest.fn() } }));
jest.mock('@/platform/mediaPicker', () => ({ mediaPicker: { cleanupTempFiles: jest.fn(async () => {}) } }));
// Keeps one listener per channel, as the uploader registers them, and adds an `emit` with which
// the tests send events. Listeners run synchronously, so their effects can be checked on the next
// line.
jest.mock('@/platform/uploadEngine', () => {
  const listeners: Record<string, UploadListener> = {};
  return {
    uploadEngine: {
      addListener: (channel: string, listener: UploadListener) => {
        listeners[channel] = listener;
      },
      emit: (channel: string, event: UploadEvent) => listeners[channel]?.(event),
      setApiURL: jest.fn(),
      setBucketPrefix: jest.fn(),
      setFileSizeLimit: jest.fn(),
      startUpload: jest.fn(async () => {}),
      cancelUpload: jest.fn(),
      retryUpload: jest.fn(async () => {}),
      filesToSend: jest.fn(() => []),
    },
  };
});
jest.mock('@/api/lumora', () => ({
  Lumora: {
    receivers: { complete: jest.fn(async () => 'ok'), getReceiversToken: jest.fn(), upload: jest.fn() },
    playlists: { getPlaylists: jest.fn() },
  },
}));

/**
 * `emit` exists on the mock only, hence the detour through `unknown`.
 */
const { emit } = uploadEngine as unknown as { emit: (channel: UploadChannel, event: UploadEvent) => void };
const files = ['a', 'b', 'c'].map(fullFilePath => ({ fullFilePath }));

const log: string[] = [];
const saga = createSagaMiddleware();
const reducers = { upload, assets, playlists, shareExtension, user: () => ({ token: 'session' }) };
const store = createStore(
  combineReducers(reducers) as unknown as Reducer<RootState, Action>,
  applyMiddleware(saga, () => next => action => {
    // The saga middleware passes an action on before it wakes its sagas, so an action is logged
    // ahead of those that it causes.
    log.push((action as Action).type);
    return next(action);
  }),
);
const { dispatch, getState } = store;
const navigate = jest.fn();

beforeAll(() => {
  // The uploader must exist before the sagas serve a request, since they ask for it, and before
  // the first `emit`, since its constructor adds the listeners.
  connectUploader(store);
  UploaderFactory.uploader?.init({ navigate } as unknown as Navigation);
  saga.run(function* serve() {
    yield all(uploadBindings.map(({ type, handler }) => takeLatest(type, handler as never)));
  });
});

beforeEach(() => {
  jest.useFakeTimers();
  dispatch({ type: types.UPLOAD_RESET_DEFAULT });
  // Emptied in place, because the middleware holds on to this array, and after the reset, so that
  // the reset is not in the log.
  log.length = 0;
});

const toasts = () => jest.mocked(ToasterService.toast).mock.calls.map(([{ text }]) => text);
jest.spyOn(ToasterService, 'toast').mockImplementation(() => {});

/**
 * Settles through the callbacks in the payload. It resolves as soon as the engine has taken the
 * job, so every test still has to send the events that end it.
 */
function start(request: Partial<UploadRequest> = {}) {
  return new Promise((resolve, reject) => {
    dispatch({ type: types.UPLOAD_ITEMS, payload: { items: files, ...request, resolve, reject } });
  });
}

/**
 * The blanks around the name are deliberate input: the uploader trims event names before it
 * compares them.
 */
const stored = (currentIndex: number): UploadEvent => ({
  event: ' didUploadImageAtIndex ',
  currentIndex,
  filePath: files[currentIndex]?.fullFilePath,
  elapsed: currentIndex + 1,
});
/**
 * The later keys replace those of `stored`, so path and index stay the same and only the outcome
 * differs.
 */
const refused = (currentIndex: number) => ({
  ...stored(currentIndex),
  event: 'didUploadImageAtIndexWithError',
  isStorageFull: true,
});
const labels = () => getState().upload.items.map(({ meta }) => meta?.statusLabel);

test('a job from the request to the last reload', async () => {
  // The items come back nested, because the uploader answers with an object that holds them and
  // the saga puts that under `items` again.
  await expect(start({ playlistIds: [5] })).resolves.toEqual({ items: { items: files } });
  expect(uploadEngine.startUpload).toHaveBeenCalledWith({
    token: 'session',
    imageUrls: ['a', 'b', 'c'],
    captions: ['', '', ''],
    albumId: 0,
    playlists: [5],
    friends: [],
    metaDatas: [{}, {}, {}],
    payload: files,
  });
  // Only trackers of the type `playlist` are kept, so the one of the album must not show up in the
  // state later.
  emit('progress', {
    event: 'didCreateRecevierToken',
    token: {
      trackerIds: [
        { type: 'album', receiver: 1, trackerId: 'x' },
        { type: 'playlist', receiver: 5, trackerId: 'y' },
      ],
    },
  });
  emit('progress', stored(0));
  emit('progress', stored(1));
  expect(labels()).toEqual(['Uploaded.', 'Uploaded.', 'Queued.']);
  emit('progress', stored(2));
  // Emptied here so that the first two entries below are the first two effects of the end of the
  // job.
  log.length = 0;
  emit('completed', { event: 'didFinishUploading', items: files });
  expect(getState().upload).toMatchObject({ items: [], meta: { status: 'completed', loading: false } });
  expect(log.slice(0, 2)).toEqual([types.UPLOAD_SUCCESS, types.SET_HAS_UPLOAD_PHOTO_UPON_ONBOARDING]);
  // The service still works on them, and the album asks how far it is.
  expect(getState().playlists.playlistTrackerId).toEqual({ 5: 'y' });
  // The toast waits for 300 ms: nothing is said at 299, and the next millisecond brings it.
  await jest.advanceTimersByTimeAsync(299);
  expect(toasts()).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  expect(toasts()).toEqual(['3 items uploaded.']);
  // Now 500 ms have passed since the end of the job, the pause before the service is told.
  await jest.advanceTimersByTimeAsync(200);
  expect(Lumora.receivers.complete).toHaveBeenCalledWith('session');
  log.length = 0;
  // 500 and 3500 make the 4000 ms after which the lists are read. Nothing else may be dispatched
  // in that time.
  await jest.advanceTimersByTimeAsync(3500);
  expect(log).toEqual([types.GET_PLAYLISTS, types.GET_ALBUMS]);
  expect(navigate).not.toHaveBeenCalled();
});

// In the first case two files arrive, so the refusal waits for the end of the job. In the second,
// index 0 is not counted, but 1 and 2 make the two that a job of three needs; with nothing
// uploaded the refusal is told at once and the queue emptied, hence no labels.
test.each([
  [
    'one of three, told at the end',
    [refused(0), stored(1), stored(2)],
    ['Video storage limit.', 'Uploaded.', 'Uploaded.'],
  ],
  ['all of them, told with the last', [refused(0), refused(1), refused(2)], []],
])('refused files: %s', async (_name, events, labelsBefore) => {
  await start();
  for (const event of events) emit('progress', event);
  expect(labels()).toEqual(labelsBefore);
  emit('completed', { event: 'didFinishUploading', items: [] });
  expect(getState().upload.items).toEqual([]);
  // Exactly one call in both cases: telling a refusal clears it, so the end of the job does not
  // repeat it.
  expect(navigate.mock.calls).toEqual([['VideoStorageFullDialog']]);
  expect(toasts()).toEqual([]);
});

test('a file that fails for another reason says nothing about the storage', async () => {
  await start();
  // With one file of three reported, the job is not complete, and the toast comes only with the
  // event below.
  emit('progress', { ...refused(0), isStorageFull: false });
  expect(labels()[0]).toBe('Upload Failed.');
  emit('completed', { event: 'didFinishUploading', items: [] });
  expect(toasts()).toEqual(['Upload Failed.']);
  expect(navigate).not.toHaveBeenCalled();
});

test('an engine that refuses the job', async () => {
  const error = new Error('no');
  jest.mocked(uploadEngine.startUpload).mockRejectedValueOnce(error);
  await expect(start()).rejects.toEqual({ error });
  // The queue is filled before the engine is asked, so the error has to follow to free it. The
  // second `UPLOAD_ITEM_STARTED`, which marks a job as taken, is missing.
  expect(log).toEqual([types.UPLOAD_ITEMS, types.UPLOAD_ITEM_STARTED, types.UPLOAD_ITEMS_ERROR]);
});

test('a job that breaks off says so, and the lists are read', async () => {
  await start();
  emit('error', { event: 'didFinishUploadingWithError', error: 'expired' });
  expect(toasts()).toEqual(['Upload Failed.']);
  // The job has no playlists, so no missing album is looked for and the error ends it within the
  // same call.
  expect(getState().upload).toMatchObject({ items: [], meta: { status: 'error', error: 'expired' } });
  // An expired session comes to light there.
  expect(log.slice(-2)).toEqual([types.GET_PLAYLISTS, types.GET_ALBUMS]);
});

test('an album that was taken away keeps the photos from no other', async () => {
  jest.mocked(Lumora.playlists.getPlaylists).mockResolvedValue([{ id: 5, name: 'Mine' }]);
  await start({ playlistIds: [5, 6], friends: ['ann'] });
  emit('error', { event: 'didFinishUploadingWithError', error: { name: 'NotFound' } });
  // No time passes, but the promises settle: the playlists are read and the job is sent again with
  // those that are left.
  await jest.advanceTimersByTimeAsync(0);
  // This is the live list of calls, so the later check of its length sees calls made after this
  // line.
  const jobs = jest.mocked(uploadEngine.startUpload).mock.calls;
  expect(jobs[1]?.[0]).toMatchObject({ imageUrls: ['a', 'b', 'c'], playlists: [5], friends: ['ann'] });
  expect(toasts()).toEqual(['This album no longer exists']);

  // What fails without a missing album is not tried for ever.
  emit('error', { event: 'didFinishUploadingWithError', error: { name: 'NotFound' } });
  await jest.advanceTimersByTimeAsync(0);
  expect(jobs).toHaveLength(2);
  expect(toasts().at(-1)).toBe('Upload Failed.');
});

test('photos for nobody but an album that was taken away end with the reason', async () => {
  jest.mocked(Lumora.playlists.getPlaylists).mockResolvedValue([]);
  await start({ playlistIds: [6] });
  emit('error', { event: 'didFinishUploadingWithError', error: { name: 'NotFound' } });
  await jest.advanceTimersByTimeAsync(0);
  // Only the reason is told. The general failure text would be a second toast for the same loss.
  expect(toasts()).toEqual(['This album no longer exists']);
  expect(getState().upload.items).toEqual([]);
});

test('a job whose files ended with the last run frees the queue and says so', async () => {
  await start();
  // Until the engine reports progress, a cancellation after `resume` is not the user's doing and
  // is told as a failure.
  await UploaderFactory.uploader?.resume('session');
  emit('cancelled', { event: 'didCancelUploading' });
  expect(toasts()).toEqual(['Upload Failed.']);
  expect(getState().upload.items).toEqual([]);
});

test('photos that the end of the session leaves behind are not lost without a word', async () => {
  await start();
  // The event has to come during the call, as `abandon` takes back its mark as soon as
  // `cancelUpload` returns.
  jest
    .mocked(uploadEngine.cancelUpload)
    .mockImplementationOnce(() => emit('cancelled', { event: 'didCancelUploading' }));
  UploaderFactory.uploader?.abandon();
  expect(toasts()).toEqual(['Upload Failed.']);
});

test("an import that outlived the application is the service's business; the lists tell what came of it", async () => {
  const uri = 'at/x';
  const items = [{ fileName: 'x', imageUrl: uri, uri }];
  // The promise never settles, so the import is still under way when `resume` is called.
  jest.mocked(Lumora.receivers.getReceiversToken).mockReturnValue(new Promise(() => {}));
  dispatch({ type: types.UPLOAD_SOCIAL_ASSETS, payload: { items: { items } } });
  await UploaderFactory.uploader?.resume('session');
  expect(uploadEngine.retryUpload).not.toHaveBeenCalled();
  expect(toasts()).toEqual([]);
  expect(getState().upload.items).toEqual([]);
  expect(log.slice(-2)).toEqual([types.GET_PLAYLISTS, types.GET_ALBUMS]);
});

test('a refusal in a job that broke off is not told with the next one', async () => {
  await start();
  emit('progress', refused(0));
  emit('error', { event: 'didFinishUploadingWithError', error: 'expired' });
  // The second job stores its file. A refusal left over from the first would open the dialogue
  // when this one ends.
  await start();
  emit('progress', stored(0));
  emit('completed', { event: 'didFinishUploading', items: files });
  expect(navigate).not.toHaveBeenCalled();
});

test('Cancel All stops the engine and empties the queue, also of a job that was to go on', async () => {
  await start();
  await UploaderFactory.uploader?.resume('session');
  jest
    .mocked(uploadEngine.cancelUpload)
    .mockImplementationOnce(() => emit('cancelled', { event: 'didCancelUploading' }));
  dispatch({ type: types.UPLOAD_CANCEL_ALL_QUEUE, payload: { source: 'upload-monitor' } });
  await jest.advanceTimersByTimeAsync(0);
  expect(uploadEngine.cancelUpload).toHaveBeenCalled();
  // The uploader reports the cancellation itself. Then the saga adds the toast, because a source
  // was given, and reports once more.
  expect(log.slice(-3)).toEqual([
    types.UPLOAD_ALL_CANCELLED,
    types.SHOW_TOAST_ERROR,
    types.UPLOAD_ALL_CANCELLED,
  ]);
  expect(getState().upload.meta.status).toBe('');
  // The mark set by `resume` is withdrawn before the engine is stopped, so the user's own
  // cancellation is not told as a failure.
  expect(toasts()).toEqual([]);
  expect(mediaPicker.cleanupTempFiles).toHaveBeenCalledTimes(1);
});

test('the end of a job, also of a refused one, leaves the queue to the one that was sent meanwhile', async () => {
  await start();
  emit('progress', refused(0));
  // A file still to send means that another job waits. The queue then stays at 3 after a completed
  // as well as a failed job, and is emptied only once this list is empty.
  jest.mocked(uploadEngine.filesToSend).mockReturnValue(['c']);
  emit('completed', { event: 'didFinishUploading', items: files });
  expect(getState().upload.items).toHaveLength(3);
  emit('error', { event: 'didFinishUploadingWithError', error: 'No' });
  expect(getState().upload.items).toHaveLength(3);
  jest.mocked(uploadEngine.filesToSend).mockReturnValue([]);
  emit('completed', { event: 'didFinishUploading', items: files });
  expect(getState().upload.items).toEqual([]);
});

test('without a queue a cancellation leaves the files of the next job alone', async () => {
  dispatch({ type: types.UPLOAD_CANCEL_ALL_QUEUE });
  await jest.advanceTimersByTimeAsync(0);
  expect(log).toContain(types.UPLOAD_ALL_CANCELLED);
  expect(mediaPicker.cleanupTempFiles).not.toHaveBeenCalled();
});

// Friends and playlists go before the album, which is named only when it is the sole destination.
// Without a destination nothing is logged.
test.each([
  [{ playlistIds: [1, 2], friends: ['ann'] }, 'upload_photos_to_friends_and_playlists'],
  [{ friends: ['ann'], albumId: 7 }, 'upload_photos_to_friends'],
  [{ playlistIds: [1], albumId: 7 }, 'upload_photos_to_playlist'],
  [{ albumId: 7 }, 'upload_photos_to_album'],
  [{}, undefined],
])('%j is counted as %s', async (destinations, event) => {
  await start(destinations);
  expect(jest.mocked(analytics.logEvent).mock.calls).toEqual(event ? [[event, { count: 3 }]] : []);
});

// The first case stops before the photos are sent; the second is answered with success, but an
// empty list counts as a failure.
test.each([
  ['receivers without a token', {}, undefined],
  ['an answer without photos', { receiversToken: 't' }, { success: true, photos: [] }],
])('an import by address fails with %s, and the queue is free again', async (_name, receivers, response) => {
  jest.mocked(Lumora.receivers.getReceiversToken).mockResolvedValue(receivers);
  jest.mocked(Lumora.receivers.upload).mockResolvedValue(response ?? {});
  const items = [{ fileName: 'x', imageUrl: 'at/x', uri: 'at/x' }];
  const sent = new Promise((resolve, reject) => {
    dispatch({ type: types.UPLOAD_SOCIAL_ASSETS, payload: { items: { items }, resolve, reject } });
  });
  await expect(sent).rejects.toHaveProperty('error');
  expect(getState().upload.items).toEqual([]);
});

test('albums are tracked after an import by address, whose job ends at once', async () => {
  const trackerIds = [{ type: 'playlist', receiver: 5, trackerId: 't' }];
  jest.mocked(Lumora.receivers.getReceiversToken).mockResolvedValue({ receiversToken: 'r', trackerIds });
  jest.mocked(Lumora.receivers.upload).mockResolvedValue({ success: true, photos: [{}] });
  const items = [{ fileName: 'x', imageUrl: 'at/x', uri: 'at/x' }];
  // Put off by a microtask so that the saga is already waiting for the action. The clock does not
  // move, so the order below cannot come from the saga's timeout of 1000 ms.
  const resolve = () => queueMicrotask(() => dispatch({ type: types.UPLOAD_SUCCESS }));
  dispatch({ type: types.UPLOAD_SOCIAL_ASSETS, payload: { items: { items }, resolve } });
  await jest.advanceTimersByTimeAsync(0);
  expect(log.slice(-2)).toEqual([types.UPLOAD_SUCCESS, types.PLAYLIST_PROCESSING_STARTED]);
});
