/*
 * Keeps the saved texts in one SQLite table, a row a key. Every method of the storage but `open`
 * hands its work to `use`, which waits for the shared connection in `opened`. When SQLite reports
 * a damaged file, `use` closes and deletes it, opens a new one and runs the same work again.
 */
import { deleteDatabaseAsync, openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';
import { withPresentContainer } from '../mediaPicker/phone/containerPaths';
import type { StateStorage } from './types';

const FILE = 'state.db';

interface Entry {
  key: string;
  value: string;
}

/**
 * Holds the promise, not the database, so calls that come during the opening share one connection.
 */
let opened: Promise<SQLiteDatabase> | undefined;

async function openDatabase(): Promise<SQLiteDatabase> {
  const database = await openDatabaseAsync(FILE);
  try {
    await database.execAsync(
      'PRAGMA journal_mode = WAL; CREATE TABLE IF NOT EXISTS entries (key TEXT PRIMARY KEY NOT NULL, value TEXT NOT NULL)',
    );
  } catch (error) {
    // No caller gets this connection when the set-up fails, so it is closed here before the error
    // goes on.
    await database.closeAsync();
    throw error;
  }
  return database;
}

function open(): Promise<SQLiteDatabase> {
  opened ??= openDatabase().catch(error => {
    // Without this, a single failed opening would be handed to each later call; now the next one
    // tries again.
    opened = undefined;
    throw error;
  });
  return opened;
}

/**
 * SQLite has no own error type here, so its wording decides: "database disk image is malformed" or
 * "file is not a database".
 */
const isDamage = (error: unknown) => /malformed|not a database/i.test(String(error));

/** A damaged file would refuse every later write too, so it makes room for a new one. */
async function use<Result>(work: (database: SQLiteDatabase) => Promise<Result>): Promise<Result> {
  try {
    return await work(await open());
  } catch (error) {
    if (!isDamage(error)) throw error;
    // If the opening itself failed, `opened` is already undefined and there is nothing to close.
    const database = await opened?.catch(() => undefined);
    opened = undefined;
    await database?.closeAsync();
    await deleteDatabaseAsync(FILE);
    // The work runs a second time from its beginning, now on an empty table; an error here goes to
    // the caller.
    return work(await open());
  }
}

export const stateStorage: StateStorage = {
  open: () => void open().catch(() => undefined),

  async readUntil(limit) {
    const rows = await use(database =>
      database.getAllAsync<Entry>('SELECT key, value FROM entries WHERE key < ?', limit),
    );
    return Object.fromEntries(rows.map(({ key, value }) => [key, withPresentContainer(value)]));
  },

  async keysFrom(limit) {
    const rows = await use(database =>
      database.getAllAsync<Entry>('SELECT key FROM entries WHERE key >= ?', limit),
    );
    return rows.map(({ key }) => key);
  },

  async read(keys) {
    // Three keys give `?,?,?`; the keys themselves are bound as parameters and not written into
    // the SQL.
    const marks = keys.map(() => '?').join();
    const rows = await use(database =>
      database.getAllAsync<Entry>(`SELECT key, value FROM entries WHERE key IN (${marks})`, keys),
    );
    return Object.fromEntries(rows.map(({ key, value }) => [key, value]));
  },

  async write(changes) {
    // One transaction around the loop: if a statement fails, the changes before it are rolled back
    // too.
    await use(database =>
      database.withExclusiveTransactionAsync(async transaction => {
        for (const [key, value] of Object.entries(changes)) {
          if (value === undefined) await transaction.runAsync('DELETE FROM entries WHERE key = ?', key);
          else await transaction.runAsync('REPLACE INTO entries (key, value) VALUES (?, ?)', key, value);
        }
      }),
    );
  },

  async clear() {
    await use(database => database.runAsync('DELETE FROM entries'));
  },
};
