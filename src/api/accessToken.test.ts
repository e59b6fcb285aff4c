import { secureStore } from '@/platform/secureStore';
import { clearAccessToken, storeAccessToken } from './accessToken';

jest.mock('@/platform/uploadEngine', () => ({
  uploadEngine: { createSession: jest.fn(), cancelUpload: jest.fn(), closeSession: async () => undefined },
}));
const set = jest.spyOn(secureStore, 'setGeneric');
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a token that the secure store refuses once is written all the same, unless its session is over', async () => {
  set.mockResolvedValue(undefined).mockRejectedValueOnce(new Error('busy'));
  storeAccessToken('first');
  await pass(1000);
  expect(set.mock.calls).toEqual([
    ['accesstoken', 'first'],
    ['accesstoken', 'first'],
  ]);

  set.mockClear().mockRejectedValueOnce(new Error('busy'));
  jest.spyOn(secureStore, 'resetGeneric').mockResolvedValue(undefined);
  storeAccessToken('second');
  await pass(0);
  clearAccessToken();
  await pass(100_000);
  expect(set).toHaveBeenCalledTimes(1);
});
