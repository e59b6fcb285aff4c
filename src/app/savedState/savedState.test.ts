/*
 * Drives saving and restoring of the Redux state end to end, against the web storage on an
 * in-memory IndexedDB. Each call of `start` plays one run of the application with a store of its
 * own, so a second call within a test is a restart that knows only what storage kept. Tests change
 * slices with `set`, wait for `flush`, and then look at the next run or at the raw keys. Failing
 * reads and writes are played by replacing single methods of the storage.
 */
import 'fake-indexeddb/auto';
import { createStore } from 'redux';
import { type Action, CONTENTS_RESTORED, STATE_RESTORED } from '@/core/action';
import type { PlaylistContentPage } from '@/core/records/playlistRecords';
import { stateStorage } from '@/platform/stateStorage/index.web';
import { playlists } from '@/state/playlists/playlistsSlice';
import { restorable } from './restorable';
import { createSavedState } from './savedState';

type Slices = Record<string, Record<string, unknown>>;

/**
 * Also the form that stored slices are measured against: a field named here that is missing or of
 * another form in storage keeps this value, while an empty slice accepts any record.
 */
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
async function start(
  storage = stateStorage,
  { isEarly = false, withSecrets = async (stored: Slices) => stored } = {},
) {
  const slices = (state: Slices = initial, action: Action | { type: 'SET'; slices: Slices }) => {
    if (action.type === 'SET') return { ...state, ...action.slices };
    // Album contents go through the real playlists reducer, because how they join newer ones is
    // part of what is tested.
    if (action.type === CONTENTS_RESTORED) {
      return { ...state, playlists: playlists(state.playlists as never, action) as never };
    }
    // `app` answers the restore itself, so `restorable` must leave it alone. That is why tests
    // expect 'restored' there and not the stored 'old'; the other slices stay untouched here and
    // are therefore replaced.
    return action.type === STATE_RESTORED ? { ...state, app: { config: 'restored' } } : state;
  };
  const store = createStore(restorable(slices as never));
  const saved = createSavedState({ store, storage, withSecrets });
  await saved.restore();
  // An early run stops after the slices, so a test can change the state before the album contents
  // are read.
  if (!isEarly) {
    await saved.restoreContents();
    await saved.flush();
  }
  return {
    state: () => store.getState() as unknown as Slices,
    set: (changed: Slices) => store.dispatch({ type: 'SET', slices: changed } as never),
    flush: saved.flush,
    restoreContents: saved.restoreContents,
  };
}

const page = (...ids: (string | number)[]): PlaylistContentPage => ({
  slides: ids.map(id => ({ uniqueHtmlId: `${id}` })),
});
const withContents = (playlistContent: Record<string, PlaylistContentPage>): Slices => ({
  playlists: { playlistContent },
});

/**
 * Writes slices as raw texts, past the code under test. Without a version no such key is written
 * at all.
 */
const store = (version: string | undefined, slices: Slices) =>
  stateStorage.write({
    ...(version && { version }),
    ...Object.fromEntries(Object.entries(slices).map(([name, slice]) => [name, JSON.stringify(slice)])),
  });

// All runs share one database, which is what makes restarts possible within a test, so it has to
// be emptied between tests.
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

// 40 and 41 are taken as they are. 39 only gets step 40, which files `optimizeUpload` under the
// user and keeps `languageCode`. From 38, step 39 has already dropped the settings, so step 40
// finds nothing and falls back to false. From 35, step 36 drops `onboarding` as well, and a record
// without a version is expected to lose it too.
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
  // `toMatchObject` lets extra fields pass, so an avatar that wrongly kept its `url` would go
  // unnoticed without this exact comparison.
  for (const [name, slice] of Object.entries(expected)) expect(state()[name]).toEqual(slice);
});

test('the first start of all begins with the initial values', async () => {
  const { state } = await start();
  expect(state()).toEqual({ ...initial, app: { config: 'restored' } });
});

test('a change survives a restart, without secrets, and facts of the moment do not', async () => {
  // One session ends with the string and the other at `&size=2`, which has to survive. The quotes
  // in the caption check that the cut does not run on into the next field.
  const picture = (session: string) => ({
    url: `https://relay/1?token=${session}`,
    caption: 'at "home"',
    large: `https://relay/1?token=${session}&size=2`,
  });
  // The cover is encoded with its slice and the photo with its album, so both ways of writing have
  // to remove the session.
  const playlistsWith = (session: string) => ({
    cover: picture(session),
    playlistContent: { 1: { slides: [{ uniqueHtmlId: '1', ...picture(session) }] } },
  });
  const first = await start();
  // The backslash and quote inside the session are escaped in the written text, and the cut must
  // not stop at them. `cancelToken` lies one level down, as secret fields are dropped at any
  // depth.
  first.set({
    user: { username: 'ann', token: 'secret' },
    playlists: {
      ...playlistsWith('secret\\"1'),
      tvSession: { session: { 'secret-tv': { name: 'Den' } } },
    } as never,
    digitalSuccession: { transferDetails: { cancelToken: 'secret', status: 'waiting' } },
    network: { isConnected: false },
  });
  await first.flush();
  // Album keys begin with '~p', which sorts before '~~', so this limit takes in slices and albums
  // alike.
  expect(JSON.stringify(await stateStorage.readUntil('~~'))).not.toContain('secret');
  const second = await start();
  expect(second.state().user).toEqual({ username: 'ann' });
  expect(second.state().playlists).toEqual(playlistsWith(''));
  expect(second.state().network).toEqual({ isConnected: true });
});

describe('the contents of albums', () => {
  /** The keys of a write, and its size. */
  async function measure(run: Awaited<ReturnType<typeof start>>, write: jest.Mock, change: Slices) {
    // Writes whatever is still due first, so that only the given change is counted.
    await run.flush();
    write.mockClear();
    run.set(change);
    await run.flush();
    const changes = Object.assign({}, ...write.mock.calls.map(([written]) => written)) as Record<
      string,
      string
    >;
    // Removed keys have the value undefined: they are listed among the keys but add nothing to the
    // size, as JSON leaves them out.
    return { keys: Object.keys(changes), size: JSON.stringify(changes).length };
  }
  const numbers = (count: number, from = 0) => Array.from({ length: count }, (_, index) => from + index);

  test('are written where they have changed: a page at the end, a photo at the start, one in the middle', async () => {
    const write = jest.fn(stateStorage.write);
    const run = await start({ ...stateStorage, write });
    // Contents are given back only to a named owner, so the restarts below would find none without
    // this.
    run.set({ user: { username: 'ann' } });
    const long = page(...numbers(20_000));
    const other = page('a');
    const whole = await measure(run, write, withContents({ 1: long, 2: other }));
    const slides = long.slides ?? [];
    const changed = [
      [...slides, ...(page(...numbers(48, 20_000)).slides ?? [])],
      [...(page('new').slides ?? []), ...slides],
      slides.filter(({ uniqueHtmlId }) => uniqueHtmlId !== '9000'),
    ];
    // Each list is made from the original one, so a step also undoes the step before. The slide
    // objects are reused, which matters because pieces are compared item by item by identity.
    for (const list of changed) {
      const { keys, size } = await measure(run, write, withContents({ 1: { slides: list }, 2: other }));
      // A twentieth is the text of about 1,000 of the 20,000 photos, enough for the pieces around
      // a change and the new list of piece names, but not for all pieces that follow it.
      expect(size).toBeLessThan(whole.size / 20);
      expect(keys.filter(key => key.startsWith('~playlists/pieces/2'))).toEqual([]);
      expect((await start()).state().playlists).toMatchObject({ playlistContent: { 1: { slides: list } } });
    }
    await measure(run, write, withContents({ 2: other }));
    // What remains is the record of album 2 and the single piece with its one photo.
    expect(await stateStorage.keysFrom('~')).toHaveLength(2);
  });

  test('follow the first screen; newer ones go before them, and nobody inherits them', async () => {
    const first = await start();
    first.set({ user: { username: 'ann' }, ...withContents({ 1: page('a'), 2: page('b', 'c') }) });
    await first.flush();

    const second = await start(stateStorage, { isEarly: true });
    expect(second.state()).toMatchObject({ user: { username: 'ann' }, playlists: { playlistContent: {} } });
    const fresh = { ...page('new', 'b'), offset: 2, hasNext: true, pictureCount: 3 };
    second.set(withContents({ 2: fresh }));
    // The contents have not been read yet, so this must write nothing about them; otherwise album
    // 1, absent from the state, would count as removed.
    await second.flush();
    await second.restoreContents();
    // The fresh photos stay in front, and of the saved b and c only c is added, since b is already
    // there.
    const both = { 1: page('a'), 2: { ...page('new', 'b', 'c'), offset: 2, outdated: 1 } };
    expect(second.state().playlists).toMatchObject({ playlistContent: both });
    await second.flush();
    expect((await start()).state().playlists).toMatchObject({ playlistContent: both });

    const third = await start(stateStorage, { isEarly: true });
    // The slices came back as ann's, and the user changes before the contents are read. Reading
    // then stops, and the next flush removes every album key.
    third.set({ user: { username: 'ben' } });
    await third.restoreContents();
    await third.flush();
    expect(third.state().playlists).toEqual({ playlistContent: {} });
    expect(await stateStorage.keysFrom('~')).toEqual([]);
  });

  // Photo a does not end a piece, so its album has just its record and the piece 'last'. With
  // nobody signed in the contents belong to no one, and their keys are removed.
  test.each([
    ['ann', ['~playlists/pieces/1', '~playlists/pieces/1/last']],
    [undefined, []],
  ])(
    'that could not be read at first are read with the next change: %s is signed in',
    async (username, keys) => {
      jest.spyOn(console, 'warn').mockImplementation(() => {});
      const first = await start();
      first.set({ user: { username: 'ann' }, ...withContents({ 1: page('a') }) });
      await first.flush();

      const keysFrom = jest.fn(stateStorage.keysFrom).mockRejectedValueOnce(new Error('disk I/O error'));
      const second = await start({ ...stateStorage, keysFrom }, { isEarly: true });
      await second.restoreContents();
      second.set({ user: { username } });
      await second.flush();
      // The renewed reading gets fifty turns of the event loop to finish before the next flush
      // writes what came of it.
      for (let turn = 0; turn < 50; turn += 1) await new Promise(setImmediate);
      await second.flush();
      expect(await stateStorage.keysFrom('~')).toEqual(keys);
      expect(second.state().playlists).toMatchObject({ playlistContent: username ? { 1: page('a') } : {} });
    },
  );

  test('go when the album is in no list and on no frame any more', async () => {
    const run = await start();
    const playlists = {
      playlistIds: [1, 3, 5],
      playlist: { 1: {}, 3: {}, 5: {} },
      framePlaylist: { 7: { 2: {} }, 8: { 4: {} } },
      playlistContent: { 1: page('a'), 2: page('b'), 3: page('c'), 4: page('d'), 5: page('e') },
    };
    // The id is the third part of a key, as in '~playlists/pieces/5/last'; the set merges the
    // record of an album with its pieces.
    const stored = async () => [...new Set((await stateStorage.keysFrom('~')).map(key => key.split('/')[2]))];
    run.set({ user: { username: 'ann' }, playlists, frames: { frame: { 7: {}, 8: {} } } });
    await run.flush();
    expect(await stored()).toEqual(['1', '2', '3', '4', '5']);
    // Album 3 leaves the list, 5 becomes unshared, and 4 goes with frame 8 although
    // `framePlaylist` still names it. Album 2 stays through frame 7 alone. `playlistContent`
    // itself is unchanged, so only the filter before writing can drop them.
    const playlist = { 1: {}, 5: { type: 'unshared' } };
    run.set({ playlists: { ...playlists, playlist }, frames: { frame: { 7: {} } } });
    await run.flush();
    expect(await stored()).toEqual(['1', '2']);
  });

  test('that were saved in one come back, and are cut into pieces', async () => {
    await store('40', full);
    await stateStorage.write({ '~playlists/playlistContent/5': JSON.stringify(page('a', 'b')) });
    const expected = { playlistContent: { 5: page('a', 'b') } };
    expect((await start()).state().playlists).toMatchObject(expected);
    expect(await stateStorage.keysFrom('~')).not.toContain('~playlists/playlistContent/5');
    // The first start replaced the old key by pieces, so this one has to put the album together
    // from those.
    expect((await start()).state().playlists).toMatchObject(expected);
  });
});

describe('a copy that cannot be read', () => {
  const refused = () => Promise.reject(new Error('disk I/O error'));
  beforeEach(() => {
    // `setImmediate` stays real because `startLater` waits for it between the steps of the clock.
    jest.useFakeTimers({ doNotFake: ['setImmediate'] });
    jest.spyOn(console, 'warn').mockImplementation(() => {});
  });
  afterEach(() => jest.useRealTimers());

  async function startLater(...options: Parameters<typeof start>) {
    // Not awaited at once: a pause before another attempt runs on the faked clock, which moves
    // only in the loop below.
    const starting = start(...options);
    for (let seconds = 0; seconds < 5; seconds += 1) {
      await jest.advanceTimersByTimeAsync(1000);
      await new Promise(setImmediate);
    }
    return starting;
  }

  test.each(['storage', 'secrets'])('at first is read again: %s', async source => {
    await store('40', full);
    const read = jest.fn(stateStorage.readUntil);
    const withSecrets = jest.fn(async (stored: Slices) => stored);
    // Only the first call is refused; a second one reaches the real storage or gets the slices
    // back as they are.
    (source === 'storage' ? read : withSecrets).mockImplementationOnce(refused);
    const { state } = await startLater({ ...stateStorage, readUntil: read }, { withSecrets });
    expect(state()).toMatchObject({ user: { username: 'ann' }, frames: full.frames });
  });

  test('at all is not written over, and comes back when it can be read', async () => {
    await store('40', full);
    let isReadable = false;
    const readUntil = (limit: string) => (isReadable ? stateStorage.readUntil(limit) : refused());
    const run = await startLater({ ...stateStorage, readUntil }, { isEarly: true });
    expect(run.state().user).toEqual({});
    run.set({ prompts: { seen: 9 } });
    await run.flush();
    expect(await stateStorage.readUntil('~')).toMatchObject({ user: '{"username":"ann"}' });
    isReadable = true;
    await run.flush();
    // Nobody had signed in meanwhile, so the saved state wins whole and the 9 gives way to the
    // stored 1.
    expect(run.state()).toMatchObject({ user: { username: 'ann' }, prompts: { seen: 1 } });
  });

  // Here somebody signs in before the copy can be read. For ann the newer prompts stay and the
  // untouched frames come back; for ben nothing of hers may appear.
  test.each([
    ['ann', { frames: full.frames, prompts: { seen: 9 } }],
    ['ben', { frames: {}, prompts: { seen: 9 } }],
  ])('returns to its own person only: %s', async (username, expected) => {
    await store('40', full);
    await stateStorage.write({ '~playlists/playlistContent/5': JSON.stringify(page('a', 'b')) });
    let isReadable = false;
    const readUntil = (limit: string) => (isReadable ? stateStorage.readUntil(limit) : refused());
    const run = await startLater({ ...stateStorage, readUntil }, { isEarly: true });
    run.set({ user: { username }, prompts: { seen: 9 } });
    isReadable = true;
    await run.flush();
    await run.restoreContents();
    expect(run.state()).toMatchObject({ user: { username }, ...expected });
    expect(JSON.stringify(run.state().playlists).includes('"a"')).toBe(username === 'ann');
    // A restart shows that storage, too, now holds the state of whoever signed in.
    expect((await start()).state()).toMatchObject({ user: { username }, ...expected });
  });
});

test('a broken entry loses itself only', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await store('40', full);
  // Three kinds of damage: `frames` is no valid JSON and is left out, `playlists` holds null where
  // a record belongs, and `settings` is a list instead of a record. Each falls back to its initial
  // value.
  await stateStorage.write({
    frames: '{"frameIds":',
    playlists: '{"playlistContent":null}',
    settings: '[1]',
  });
  const run = await start();
  expect(run.state()).toMatchObject({ frames: {}, user: { username: 'ann' } });
  expect(run.state()).toMatchObject({ playlists: initial.playlists, settings: initial.settings });
});

test('a refused write is made up for by the next one', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const write = jest.fn(stateStorage.write).mockRejectedValueOnce(new Error('disk full'));
  const run = await start({ ...stateStorage, write });
  run.set({ user: { username: 'ann' } });
  await run.flush();
  // This change does not touch `user`, yet `user` must be there after the restart, so a slice
  // counts as written only once its write has succeeded.
  run.set({ prompts: { seen: 2 } });
  await run.flush();
  expect((await start()).state()).toMatchObject({ user: { username: 'ann' }, prompts: { seen: 2 } });
});

test('an upload that has just begun is written without the usual pause', async () => {
  const write = jest.fn(stateStorage.write);
  const { set } = await start({ ...stateStorage, write });
  write.mockClear();
  set({ upload: { items: [{ fullFilePath: 'a.jpg' }] } });
  // Waits for a single microtask, with neither a flush nor a timer, so a write that was put off
  // would not be seen here.
  await Promise.resolve();
  expect(write).toHaveBeenCalledWith(expect.objectContaining({ upload: expect.stringContaining('a.jpg') }));
});
