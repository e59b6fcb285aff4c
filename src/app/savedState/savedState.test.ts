import 'fake-indexeddb/auto';
import { createStore } from 'redux';
import { type Action, STATE_RESTORED } from '@/core/action';
import { stateStorage } from '@/platform/stateStorage/index.web';
import { restorable } from './restorable';
import { createSavedState } from './savedState';

type Slices = Record<string, Record<string, unknown>>;

const initial: Slices = {
  app: { config: 'initial' },
  user: {},
  settings: {},
  onboarding: {},
  prompts: {},
  avatar: {},
  playlists: { playlistContent: {} },
  frames: {},
  upload: { items: [] },
  network: { isConnected: true },
};

/** A run of the application whose slices take whatever a test sends them; album contents may still be to come. */
async function start(storage = stateStorage, isEarly = false) {
  const slices = (state: Slices = initial, action: Action | { type: 'SET'; slices: Slices }) => {
    if (action.type === 'SET') return { ...state, ...action.slices };
    return action.type === STATE_RESTORED ? { ...state, app: { config: 'restored' } } : state;
  };
  const store = createStore(restorable(slices as never));
  const saved = createSavedState({ store, storage, withSecrets: async stored => stored });
  await saved.restore();
  if (!isEarly) await saved.flush();
  return {
    state: () => store.getState() as unknown as Slices,
    set: (changed: Slices) => store.dispatch({ type: 'SET', slices: changed } as never),
    flush: saved.flush,
  };
}

const store = (version: string | undefined, slices: Slices) =>
  stateStorage.write({
    ...(version && { version }),
    ...Object.fromEntries(Object.entries(slices).map(([name, slice]) => [name, JSON.stringify(slice)])),
  });

beforeEach(() => stateStorage.clear());

const full: Slices = {
  user: { username: 'ann' },
  app: { config: 'old' },
  onboarding: { done: true },
  prompts: { seen: 1 },
  avatar: { username: 'ann', url: 'x' },
  settings: { optimizeUpload: true, languageCode: 'de' },
  frames: { frameIds: [1] },
};

test.each([
  ['40', { settings: full.settings, frames: full.frames, avatar: full.avatar }],
  ['41', { settings: full.settings, frames: full.frames }],
  [
    '39',
    {
      settings: { optimizeUpload: { ann: true }, languageCode: 'de', username: 'ann' },
      avatar: { username: 'ann' },
      onboarding: { done: true },
      frames: {},
    },
  ],
  ['38', { settings: { optimizeUpload: { ann: false }, username: 'ann' }, onboarding: { done: true } }],
  ['35', { settings: { optimizeUpload: { ann: false }, username: 'ann' }, onboarding: {} }],
  [undefined, { user: { username: 'ann' }, onboarding: {}, frames: {} }],
])('a state saved by version %s comes back', async (version, expected) => {
  await store(version, full);
  const { state } = await start();
  expect(state()).toMatchObject({ ...expected, user: { username: 'ann' }, app: { config: 'restored' } });
  for (const [name, slice] of Object.entries(expected)) expect(state()[name]).toEqual(slice);
});

test('the first start of all begins with the initial values', async () => {
  const { state } = await start();
  expect(state()).toEqual({ ...initial, app: { config: 'restored' } });
});

test('a change survives a restart, without secrets, and facts of the moment do not', async () => {
  const picture = (session: string) => ({
    url: `https://relay/1?token=${session}`,
    caption: 'at "home"',
    large: `https://relay/1?token=${session}&size=2`,
  });
  const playlists = (session: string) => ({
    cover: picture(session),
    playlistContent: { 1: { slides: [picture(session)] } },
  });
  const first = await start();
  first.set({
    user: { username: 'ann', token: 'secret' },
    playlists: {
      ...playlists('secret\\"1'),
      tvSession: { session: { 'secret-tv': { name: 'Den' } } },
    } as never,
    digitalSuccession: { transferDetails: { cancelToken: 'secret', status: 'waiting' } },
    network: { isConnected: false },
  });
  await first.flush();
  expect(JSON.stringify(await stateStorage.readUntil('~~'))).not.toContain('secret');
  const second = await start();
  expect(second.state().user).toEqual({ username: 'ann' });
  expect(second.state().playlists).toEqual(playlists(''));
  expect(second.state().network).toEqual({ isConnected: true });
});

test('only what changed is written, an album at a time', async () => {
  const write = jest.fn(stateStorage.write);
  const run = await start({ ...stateStorage, write });
  run.set({
    playlists: { playlistIds: [1], playlistContent: { 1: { slides: ['a'] }, 2: { slides: ['b'] } } },
  });
  await run.flush();
  write.mockClear();
  const { playlists } = run.state();
  const content = playlists?.playlistContent as Slices;
  run.set({ playlists: { ...playlists, playlistContent: { 1: content[1], 3: { slides: ['c'] } } as never } });
  await run.flush();
  expect(write).toHaveBeenCalledWith({
    '~playlists/playlistContent/2': undefined,
    '~playlists/playlistContent/3': '{"slides":["c"]}',
    version: '40',
  });
  const again = await start();
  expect(again.state().playlists).toEqual({
    playlistIds: [1],
    playlistContent: { 1: { slides: ['a'] }, 3: { slides: ['c'] } },
  });
});

test('album contents follow the first screen; newer ones stay, and nobody inherits them', async () => {
  const [a, b, c] = ['a', 'b', 'c'].map(slide => ({ slides: [slide] }));
  const first = await start();
  first.set({ user: { username: 'ann' }, playlists: { playlistContent: { 1: a, 2: b } } });
  await first.flush();

  const second = await start(stateStorage, true);
  expect(second.state()).toMatchObject({ user: { username: 'ann' }, playlists: { playlistContent: {} } });
  second.set({ playlists: { playlistContent: { 2: c } } });
  await second.flush();
  expect(second.state().playlists).toEqual({ playlistContent: { 1: a, 2: c } });

  const third = await start(stateStorage, true);
  third.set({ user: { username: 'ben' } });
  await third.flush();
  expect(third.state().playlists).toEqual({ playlistContent: {} });
  expect((await start()).state().playlists).toEqual({ playlistContent: {} });
});

test('damage opens the application: a broken entry loses itself only, an unreadable store everything', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await store('40', full);
  await stateStorage.write({
    frames: '{"frameIds":',
    playlists: '{"playlistContent":null}',
    settings: '[1]',
  });
  const run = await start();
  expect(run.state()).toMatchObject({ frames: {}, user: { username: 'ann' } });
  expect(run.state()).toMatchObject({ playlists: initial.playlists, settings: initial.settings });
  const unreadable = { ...stateStorage, readUntil: () => Promise.reject(new Error('no access')) };
  expect((await start(unreadable)).state().user).toEqual({});
});

test('a refused write is made up for by the next one', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const write = jest.fn(stateStorage.write).mockRejectedValueOnce(new Error('disk full'));
  const run = await start({ ...stateStorage, write });
  run.set({ user: { username: 'ann' } });
  await run.flush();
  run.set({ prompts: { seen: 2 } });
  await run.flush();
  expect((await start()).state()).toMatchObject({ user: { username: 'ann' }, prompts: { seen: 2 } });
});

test('an upload that has just begun is written without the usual pause', async () => {
  const write = jest.fn(stateStorage.write);
  const { set } = await start({ ...stateStorage, write });
  write.mockClear();
  set({ upload: { items: [{ fullFilePath: 'a.jpg' }] } });
  await Promise.resolve();
  expect(write).toHaveBeenCalledWith(expect.objectContaining({ upload: expect.stringContaining('a.jpg') }));
});
