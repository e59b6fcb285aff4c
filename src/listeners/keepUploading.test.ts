import { createStore } from 'redux';
import type { PickedAsset } from '@/core/records/assetRecords';
import { backgroundWork } from '@/platform/backgroundWork';
import { mediaPicker } from '@/platform/mediaPicker';
import type { RootState } from '@/state/rootState';
import { keepUploading } from './keepUploading';

jest.mock('@/platform/backgroundWork', () => ({ backgroundWork: { begin: jest.fn() } }));

const album = { name: 'Trip', frameIds: [], items: [] };
const idle = {
  user: { token: 't' },
  network: { isConnected: true },
  assets: { assets: [] as PickedAsset[], newAlbum: undefined as object | undefined },
  upload: { items: [] as object[] },
};
const sending = { ...idle, upload: { items: [{ meta: { progress: 0 } }] } };

const makingAlbum = { ...idle, assets: { assets: [], newAlbum: album } };

let isExporting = false;
let running = 0;

beforeEach(() => {
  jest.useFakeTimers();
  running = 0;
  isExporting = false;
  jest.spyOn(mediaPicker, 'isExporting').mockImplementation(() => isExporting);
  jest.mocked(backgroundWork.begin).mockImplementation(() => {
    running += 1;
    return () => {
      running -= 1;
    };
  });
});
afterEach(() => jest.useRealTimers());

function follow() {
  const store = createStore(
    (_state: object = idle, action: { type: string; state?: object }) => action.state ?? idle,
  );
  keepUploading(store as never as { getState: () => RootState; subscribe: typeof store.subscribe });
  return async (state: object, ms = 0) => {
    store.dispatch({ type: 'next', state });
    await jest.advanceTimersByTimeAsync(ms);
    return running;
  };
}

test('the work begins with the preparation and lasts until the service has been told', async () => {
  const become = follow();
  isExporting = true;
  expect(await become(idle, 60_000)).toBe(1);
  isExporting = false;
  // Between the export and the upload there is a moment in which nothing seems to be done.
  expect(await become(idle, 100)).toBe(1);
  expect(await become(sending, 3_600_000)).toBe(1);
  expect(await become(idle, 1000)).toBe(1);
  expect(await become(idle, 3000)).toBe(0);
});

test.each([
  ['nothing is left', sending, idle, 5000],
  ['the user has signed out', sending, { ...sending, user: {} }, 5000],
  ['the connection does not come back', sending, { ...sending, network: { isConnected: false } }, 900_000],
  ['a new album was left', makingAlbum, { ...idle, assets: { newAlbum: { ...album, isLeft: true } } }, 5000],
  ['a new album is never answered', makingAlbum, makingAlbum, 90_000],
])('no work hangs on when %s', async (_when, before, after, ms) => {
  const become = follow();
  expect(await become(before)).toBe(1);
  expect(await become(after, ms)).toBe(0);
});
