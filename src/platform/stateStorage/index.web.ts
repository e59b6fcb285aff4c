/*
 * Keeps the saved texts in one IndexedDB store, with the key given apart from the value. Each
 * method waits for `open` and then works in a single transaction, so a reading sees one state and
 * a writing takes effect as a whole.
 */
import { browserDatabase } from '@/platform/browserDatabase';
import type { StateStorage } from './types';

const STORE = 'entries';
const open = browserDatabase('lumora-state', [STORE]);

export const stateStorage: StateStorage = {
  open: () => void open().catch(() => undefined),

  async readUntil(limit) {
    const { store } = (await open()).transaction(STORE);
    // `true` leaves out the limit itself, which `keysFrom` includes: the two split the keys
    // without overlap.
    const before = IDBKeyRange.upperBound(limit, true);
    // Both requests answer in key order within the same transaction, so a key and the text at its
    // position belong together.
    const [keys, texts] = await Promise.all([store.getAllKeys(before), store.getAll(before)]);
    return Object.fromEntries(keys.map((key, at) => [key, texts[at]]));
  },

  async keysFrom(limit) {
    const keys = await (await open()).getAllKeys(STORE, IDBKeyRange.lowerBound(limit));
    return keys.map(String);
  },

  async read(keys) {
    const { store } = (await open()).transaction(STORE);
    const texts: (string | undefined)[] = await Promise.all(keys.map(key => store.get(key)));
    return Object.fromEntries(keys.flatMap((key, at) => (texts[at] === undefined ? [] : [[key, texts[at]]])));
  },

  async write(changes) {
    const transaction = (await open()).transaction(STORE, 'readwrite');
    const requests: Promise<unknown>[] = [];
    try {
      for (const [key, value] of Object.entries(changes)) {
        requests.push(
          value === undefined ? transaction.store.delete(key) : transaction.store.put(value, key),
        );
      }
      await Promise.all(requests);
    } catch (error) {
      // The abort makes the pending requests and `done` reject as well; nobody else awaits them,
      // so their rejections are taken up here.
      void Promise.allSettled([...requests, transaction.done]);
      // One refused entry alone does not undo the others; a full disk has already rolled everything back.
      try {
        // Throws if the transaction has already ended; the first error is the one that the caller
        // gets.
        transaction.abort();
      } catch {}
      throw error;
    }
    // Requests that succeeded are not yet committed; only `done` tells that.
    await transaction.done;
  },

  async clear() {
    await (await open()).clear(STORE);
  },
};
