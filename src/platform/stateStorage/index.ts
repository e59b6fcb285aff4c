import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';
import type { StateStorage } from './types';

let opened: Promise<SQLiteDatabase> | undefined;

async function openDatabase(): Promise<SQLiteDatabase> {
  const database = await openDatabaseAsync('state.db');
  await database.execAsync(
    'PRAGMA journal_mode = WAL; CREATE TABLE IF NOT EXISTS entries (key TEXT PRIMARY KEY NOT NULL, value TEXT NOT NULL)',
  );
  return database;
}

function open(): Promise<SQLiteDatabase> {
  opened ??= openDatabase().catch(error => {
    opened = undefined;
    throw error;
  });
  return opened;
}

export const stateStorage: StateStorage = {
  async read() {
    const rows = await (await open()).getAllAsync<{ key: string; value: string }>(
      'SELECT key, value FROM entries',
    );
    return rows.length === 0 ? undefined : Object.fromEntries(rows.map(({ key, value }) => [key, value]));
  },

  async write(changes) {
    await (await open()).withExclusiveTransactionAsync(async transaction => {
      for (const [key, value] of Object.entries(changes)) {
        if (value === undefined) await transaction.runAsync('DELETE FROM entries WHERE key = ?', key);
        else await transaction.runAsync('REPLACE INTO entries (key, value) VALUES (?, ?)', key, value);
      }
    });
  },

  async clear() {
    await (await open()).runAsync('DELETE FROM entries');
  },
};
