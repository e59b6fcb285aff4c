/*
 * Checks how a session token reaches the secure store and the upload engine when writes fail, come
 * late or overlap with another session. Fake timers drive the pauses between attempts, and the
 * spied setGeneric decides whether an attempt succeeds.
 */
import * as os from '@/platform/os';
import { secureStore } from '@/platform/secureStore';
import { uploadEngine } from '@/platform/uploadEngine';
import { clearAccessToken, storeAccessToken } from './accessToken';

jest.mock('@/platform/uploadEngine', () => ({
  uploadEngine: { createSession: jest.fn(), cancelUpload: jest.fn(), closeSession: async () => undefined },
}));
const set = jest.spyOn(secureStore, 'setGeneric');
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a token that the secure store refuses is written later, unless its session is over', async () => {
  set.mockRejectedValue(new Error('busy'));
  storeAccessToken('first');
  await pass(0);
  // The first attempt has failed by now; the next one comes after the first pause of 1000 ms.
  set.mockResolvedValue(undefined);
  await pass(1000);
  expect(set.mock.lastCall).toEqual(['accesstoken', 'first']);
  await expect(set.mock.results.at(-1)?.value).resolves.toBeUndefined();

  set.mockRejectedValue(new Error('busy'));
  jest.spyOn(secureStore, 'resetGeneric').mockResolvedValue(undefined);
  storeAccessToken('second');
  await pass(0);
  clearAccessToken();
  set.mockClear();
  // The pauses add up to 71,000 ms, so no attempt could still be waiting after this.
  await pass(100_000);
  expect(set).not.toHaveBeenCalled();
});

test('a token that is written late cancels no upload that has begun since', async () => {
  set.mockRejectedValue(new Error('busy'));
  storeAccessToken('first');
  await pass(0);
  // Storing cancels uploads once at its start; that call is dropped here, so only one from the
  // late write would count.
  jest.mocked(uploadEngine.cancelUpload).mockClear();
  set.mockResolvedValue(undefined);
  await pass(1000);
  expect(uploadEngine.cancelUpload).not.toHaveBeenCalled();
});

test("a token that is written until the next person has signed in does not take over that person's uploads", async () => {
  jest.replaceProperty(os, 'isIOS', true);
  let finish = () => {};
  // Keeps the first write open until finish(). By then the latest token is 'second', so the first
  // call skips createSession.
  set.mockReturnValueOnce(new Promise(resolve => (finish = resolve)));
  storeAccessToken('first');
  clearAccessToken();
  storeAccessToken('second');
  finish();
  await pass(0);
  expect(jest.mocked(uploadEngine.createSession).mock.calls).toEqual([['second']]);
});
