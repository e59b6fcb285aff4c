import type { Store } from 'redux';
import { type Action, STATE_RESTORED } from '@/core/action';
import { patiently } from '@/core/patiently';
import { steadyNow } from '@/core/steadyNow';
import type { StateStorage } from '@/platform/stateStorage/types';
import type { RootState } from '@/state/rootState';
import { FIRST_CONTENT } from './albumContents';
import { type Changes, changesOf, decode, type SavedSlices } from './encoding';
import { migrate, SAVED_STATE_VERSION } from './migrations';
import { createSavedContents } from './savedContents';

/** Facts of the moment; they start afresh with every run. */
const NEVER_SAVED = [
  'form',
  'network',
  'loading',
  'redirect',
] as const satisfies readonly (keyof RootState)[];

/** @public `scripts/checkSavedShape.ts` watches over its shape. */
export type SavedState = Omit<RootState, (typeof NEVER_SAVED)[number]>;

const VERSION_KEY = 'version';
/** A single change is written once the screen that made it has slid in; in a storm of them, once a second. */
const FIRST_DELAY = 500;
const WRITE_INTERVAL = 1000;
/** Before each further try to read: a phone that wakes up may need a moment for its disk and its keychain. */
const PAUSES_MS = [200, 800, 2000];

interface SavedStateParts {
  store: Store<RootState, Action>;
  storage: StateStorage;
  /** Puts secrets from the secure store back into slices that were stored without them. */
  withSecrets: (slices: SavedSlices) => Promise<SavedSlices>;
  /** Called when the state has come back after the application had opened without it. */
  onLateReturn?: () => void;
}

interface StoredCopy {
  slices: SavedSlices;
  /** False for the copy of an older version, and when there is none. */
  isCurrent: boolean;
  /** What an older version has left under keys that are no longer written. */
  leftover: Changes;
}

const savedSlices = (state: RootState) =>
  Object.entries(state).filter(([name]) => !NEVER_SAVED.some(never => never === name)) as [
    string,
    Record<string, unknown>,
  ][];

/** A change of these is written without delay: the application may be ended right after a sign-out or after Send. */
const landmarkOf = ({ user, upload }: Partial<RootState>) =>
  `${user?.username}/${upload?.unprepared && (upload.unprepared.tries ?? 1)}/${!!upload?.items.length}`;

/**
 * Ties the store to its stored copy: `restore` once at the start, then storage follows every change. Nothing is
 * written before the copy has been read: one that cannot be read now may hold a session and unfinished uploads.
 */
export function createSavedState({ store, storage, withSecrets, onLateReturn }: SavedStateParts) {
  const contents = createSavedContents(store, storage);
  let written: Partial<RootState> = {};
  let leftover: Changes = {};
  /** Whose albums are stored; nobody's when an older version has left them. */
  let owner: string | undefined;
  /** The state with which the application has opened because nothing could be read. */
  let openedEmpty: RootState | undefined;
  let hasScreen = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastWrite = 0;
  let landmark = '';
  let writing: Promise<void> = Promise.resolve();

  async function read(): Promise<StoredCopy> {
    const { [VERSION_KEY]: versionText, ...stored } = await storage.readUntil(FIRST_CONTENT);
    const keys = Object.keys(stored);
    if (!versionText && keys.length === 0) return { slices: {}, isCurrent: false, leftover: {} };
    const version = Number(versionText ?? -1);
    const isCurrent = version >= SAVED_STATE_VERSION;
    const slices = await withSecrets(migrate(decode(stored), version) as SavedSlices);
    return {
      slices,
      isCurrent,
      leftover: isCurrent ? {} : Object.fromEntries(keys.map(key => [key, undefined])),
    };
  }

  function giveBack(copy: StoredCopy) {
    store.dispatch({ type: STATE_RESTORED, payload: copy.slices });
    leftover = copy.leftover;
    if (!copy.isCurrent) return;
    written = store.getState();
    owner = written.user?.username;
  }

  /** Whoever has signed in anew meanwhile finds again what they have not changed since; nobody else's. */
  async function giveBackLate(opened: RootState) {
    const copy = await read();
    const state = store.getState();
    const { username } = state.user;
    openedEmpty = undefined;
    if (!username) giveBack(copy);
    else if (username === copy.slices.user?.username) {
      const untouched = Object.entries(copy.slices).filter(
        ([name]) => state[name as keyof RootState] === opened[name as keyof RootState],
      );
      giveBack({ ...copy, slices: Object.fromEntries(untouched) });
      written = {};
    }
    onLateReturn?.();
    void giveBackContents();
  }

  async function giveBackContents() {
    if (hasScreen && !openedEmpty && (await contents.restore(owner))) void flush();
  }

  const hasChanges = () =>
    savedSlices(store.getState()).some(
      ([name, slice]) => written[name as keyof RootState] !== (slice as unknown),
    );

  function follow() {
    const before = landmark;
    landmark = landmarkOf(store.getState());
    if (landmark !== before) return void flush();
    if (timer || !hasChanges()) return;
    timer = setTimeout(flush, Math.max(FIRST_DELAY, lastWrite + WRITE_INTERVAL - steadyNow()));
  }

  async function write() {
    lastWrite = steadyNow();
    if (openedEmpty) await giveBackLate(openedEmpty);
    const state = store.getState();
    const ofContents = contents.follow(state);
    const changes = { ...leftover, ...ofContents.changes };
    for (const [name, slice] of savedSlices(state)) {
      Object.assign(changes, changesOf(name, written[name as keyof RootState] as never, slice));
    }
    if (Object.keys(changes).length > 0) {
      await storage.write({ ...changes, [VERSION_KEY]: String(SAVED_STATE_VERSION) });
    }
    written = state;
    leftover = {};
    ofContents.confirm();
    // If they could not be read behind the first screen, they may be readable now.
    void giveBackContents();
  }

  /** Writes what has changed at once; for the moment when the application leaves the foreground. */
  function flush() {
    clearTimeout(timer);
    timer = undefined;
    writing = writing.then(write).catch(error => {
      // A full or busy disk must not disturb the user; the next change tries again with all that is missing.
      console.warn('The state could not be saved', error);
    });
    return writing;
  }

  return {
    flush,
    /** Always ends with a usable state: without a readable copy the slices keep their initial values. */
    async restore() {
      try {
        giveBack(await patiently(read, PAUSES_MS));
      } catch (error) {
        console.warn('The application opens without its saved state', error);
        store.dispatch({ type: STATE_RESTORED, payload: {} });
        openedEmpty = store.getState();
      }
      landmark = landmarkOf(store.getState());
      store.subscribe(follow);
    },
    /** The contents of the albums follow when the first screen stands. */
    restoreContents() {
      hasScreen = true;
      return giveBackContents();
    },
  };
}
