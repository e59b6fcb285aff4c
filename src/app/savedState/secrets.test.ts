import { createStore } from 'redux';
import { clearAccessToken } from '@/api/accessToken';
import { secureStore } from '@/platform/secureStore';
import { readSecrets, watchPhotoTokens } from './secrets';

jest.mock('@/platform/secureStore/vault', () => {
  const entries = new Map<string, string>();
  const vault = {
    set: async (entry: string, text: string) => void entries.set(entry, text),
    get: async (entry: string) => entries.get(entry),
    remove: async (entry: string) => void entries.delete(entry),
  };
  return { vault };
});

const tokenOf = (username: string) =>
  ['{}', JSON.stringify({ username, userProfileId: 7 }), ''].map(part => btoa(part)).join('.');

const restoredUser = async (user: object) => (await readSecrets()({ user: { ...user } })).user;

test('a token that an earlier version has saved with the rest signs in until the first sign-out', async () => {
  const saved = { username: 'ann', token: tokenOf('ann') };
  expect(await restoredUser(saved)).toEqual(saved);
  clearAccessToken();
  expect(await restoredUser(saved)).toEqual({ username: 'ann' });
});

test('a session that could not be read at the start comes back with the saved state', async () => {
  const token = tokenOf('ann');
  await secureStore.setGeneric('accesstoken', token);
  jest.spyOn(secureStore, 'getGeneric').mockRejectedValueOnce(new Error('Not unlocked yet'));
  expect(await restoredUser({ username: 'ann' })).toEqual({ username: 'ann', token });
});

test('photo accounts that could not be read at the start do not stay for the next person', async () => {
  const kept = () => secureStore.getInternet('photo-sources');
  await secureStore.setInternet('photo-sources', 'tokens', '{"google":"of ann"}');
  const signedIn = { user: { username: 'ann' }, google: {}, facebook: {}, instagram: {} };
  const store = createStore((state: object = signedIn, { type }: { type: string }) =>
    type === 'SIGN_OUT' ? { ...state, user: {} } : { ...state },
  );
  watchPhotoTokens(store as never);
  store.dispatch({ type: 'OTHER' });
  expect(await kept()).toBeDefined();
  store.dispatch({ type: 'SIGN_OUT' });
  expect(await kept()).toBeUndefined();
});
