import type { Store } from 'redux';
import { type Action, ENTRIES_RESTORED, type RestoredEntries, STATE_RESTORED } from '@/core/action';
import { steadyNow } from '@/core/steadyNow';
import type { StateStorage } from '@/platform/stateStorage/types';
import type { RootState } from '@/state/rootState';
import { type Changes, changesOf, decode, decodeEntries, FIRST_ENTRY, type SavedSlices } from './encoding';
import { migrate, SAVED_STATE_VERSION } from './migrations';
import { withEntries } from './restorable';

/** Facts of the moment; they start afresh with every run. */
const NEVER_SAVED: readonly string[] = ['form', 'network', 'loading', 'redirect'];
const VERSION_KEY = 'version';
/** A single change is written once the screen that made it has slid in; in a storm of them, once a second. */
const FIRST_DELAY = 500;
const WRITE_INTERVAL = 1000;
/** Few enough that reading them does not hold up the first screen. */
const ENTRIES_AT_ONCE = 5;

interface SavedStateParts {
  store: Store<RootState, Action>;
  storage: StateStorage;
  /** Puts secrets from the secure store back into slices that were stored without them. */
  withSecrets: (slices: SavedSlices) => Promise<SavedSlices>;
}

const nothingRestored = { slices: {} as SavedSlices, entryKeys: [] as string[], isCurrent: false };

const savedSlices = (state: RootState) =>
  Object.entries(state).filter(([name]) => !NEVER_SAVED.includes(name)) as [
    string,
    Record<string, unknown>,
  ][];

/** A change of these is written without delay: the application may be ended right after a sign-out or after Send. */
const landmarkOf = ({ user, upload }: Partial<RootState>) => `${user?.username}/${!!upload?.items.length}`;

/** Ties the store to its stored copy: `restore` once at the start, then storage follows every change. */
export function createSavedState({ store, storage, withSecrets }: SavedStateParts) {
  let written: Partial<RootState> = {};
  let stale: Changes = {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastWrite = 0;
  let landmark = '';
  let writing: Promise<void> = Promise.resolve();

  const forget = (keys: string[]) => {
    stale = { ...stale, ...Object.fromEntries(keys.map(key => [key, undefined])) };
  };

  async function readSlices() {
    const { texts, others } = await storage.readUntil(FIRST_ENTRY);
    const keys = [...Object.keys(texts), ...others];
    if (keys.length === 0) return nothingRestored;
    const { [VERSION_KEY]: versionText, ...stored } = texts;
    const version = Number(versionText ?? -1);
    const isCurrent = version >= SAVED_STATE_VERSION;
    // What an older version left under keys that are no longer written goes with the first write.
    if (!isCurrent) forget(keys);
    return {
      slices: await withSecrets(migrate(decode(stored), version) as SavedSlices),
      entryKeys: isCurrent ? others : [],
      isCurrent,
    };
  }

  /** The contents of albums are most of what is saved, and no first screen shows them. */
  async function restoreEntries(keys: string[]) {
    const owner = store.getState().user.username;
    const restored: RestoredEntries = {};
    try {
      for (let at = 0; at < keys.length; at += ENTRIES_AT_ONCE) {
        decodeEntries(await storage.read(keys.slice(at, at + ENTRIES_AT_ONCE)), restored);
      }
    } catch (error) {
      console.warn('Saved entries could not be read', error);
    }
    // They belong to the person who was signed in at the start.
    if (store.getState().user.username !== owner) {
      forget(keys);
      return;
    }
    written = withEntries(written, restored);
    store.dispatch({ type: ENTRIES_RESTORED, payload: restored });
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
    const state = store.getState();
    const changes = { ...stale };
    for (const [name, slice] of savedSlices(state)) {
      Object.assign(changes, changesOf(name, written[name as keyof RootState] as never, slice));
    }
    if (Object.keys(changes).length === 0) {
      written = state;
      return;
    }
    try {
      await storage.write({ ...changes, [VERSION_KEY]: String(SAVED_STATE_VERSION) });
      written = state;
      stale = {};
    } catch (error) {
      // A full or busy disk must not disturb the user; the next change tries again with all that is missing.
      console.warn('The state could not be saved', error);
    }
  }

  /** Writes what has changed at once; for the moment when the application leaves the foreground. */
  function flush() {
    clearTimeout(timer);
    timer = undefined;
    writing = writing.then(write);
    return writing;
  }

  return {
    flush,
    /**
     * Always ends with a usable state: without a readable copy the slices keep their initial values. The entries
     * of large maps follow.
     */
    async restore() {
      let restored = nothingRestored;
      try {
        restored = await readSlices();
      } catch (error) {
        console.warn('The saved state could not be read', error);
      }
      store.dispatch({ type: STATE_RESTORED, payload: restored.slices });
      if (restored.isCurrent) written = store.getState();
      landmark = landmarkOf(store.getState());
      store.subscribe(follow);
      if (restored.entryKeys.length > 0) writing = restoreEntries(restored.entryKeys);
    },
  };
}
