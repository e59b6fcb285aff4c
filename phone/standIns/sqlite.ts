import { setImmediate as nextTurn } from 'node:timers/promises';
import { device } from './device';

const rows = device.database;

/** Node has no SQLite, so the statements of the saved state are known by heart; any other is a fault. */
const statements: [RegExp, (values: string[]) => unknown][] = [
  [
    /^SELECT key, value FROM entries WHERE key < \?$/,
    ([limit = '']) => [...rows].filter(([key]) => key < limit).map(([key, value]) => ({ key, value })),
  ],
  [
    /^SELECT key FROM entries WHERE key >= \?$/,
    ([limit = '']) => [...rows.keys()].filter(key => key >= limit).map(key => ({ key })),
  ],
  [
    /^SELECT key, value FROM entries WHERE key IN/,
    keys => keys.filter(key => rows.has(key)).map(key => ({ key, value: rows.get(key) })),
  ],
  [/^REPLACE INTO entries/, ([key = '', value = '']) => rows.set(key, value)],
  [/^DELETE FROM entries WHERE key = \?$/, ([key = '']) => rows.delete(key)],
  [/^DELETE FROM entries$/, () => rows.clear()],
  [/CREATE TABLE IF NOT EXISTS entries/, () => undefined],
];

async function run(sql: string, ...values: (string | string[])[]) {
  const statement = statements.find(([pattern]) => pattern.test(sql));
  if (!statement) device.faults.add(`The stand-in of SQLite does not know: ${sql}`);
  return statement?.[1](values.flat());
}

const connection = { execAsync: run, runAsync: run, getAllAsync: run };

/** A transaction has a connection of its own, and nobody who writes meanwhile waits for its end. */
let isLocked = false;
function requireUnlocked() {
  if (isLocked) throw new Error('Error code 5: database is locked');
}

export const openDatabaseAsync = async () => ({
  ...connection,
  async runAsync(sql: string, ...values: string[]) {
    requireUnlocked();
    return run(sql, ...values);
  },
  async withExclusiveTransactionAsync(work: (transaction: typeof connection) => Promise<void>) {
    requireUnlocked();
    if (device.isFull) throw new Error('Error code 13: database or disk is full');
    isLocked = true;
    try {
      await nextTurn();
      await work(connection);
    } finally {
      isLocked = false;
    }
  },
  closeAsync: async () => undefined,
});

export const deleteDatabaseAsync = async () => rows.clear();
