/*
 * Runs the browser's storage against an IndexedDB in memory, which must be imported before it is
 * used. The database outlives a test, so each one begins by clearing it.
 */
import 'fake-indexeddb/auto';
import { stateStorage } from './index.web';

beforeEach(() => stateStorage.clear());

/**
 * `~` sorts behind the ASCII letters and digits, so this limit takes in the keys used here.
 */
const readAll = () => stateStorage.readUntil('~');

test('gives back what several writes have left, and nothing once emptied', async () => {
  expect(await readAll()).toEqual({});
  await stateStorage.write({ version: '40', frames: '{"a":1}', user: '{}' });
  await stateStorage.write({ frames: '{"a":2}', user: undefined });
  expect(await readAll()).toEqual({ version: '40', frames: '{"a":2}' });
  expect(await stateStorage.read(['frames', 'user'])).toEqual({ frames: '{"a":2}' });
  // "frames" sorts before "g" and "version" after it.
  expect(await stateStorage.keysFrom('g')).toEqual(['version']);
  await stateStorage.clear();
  expect(await readAll()).toEqual({});
});

test('a write with one refused entry leaves the former state whole', async () => {
  await stateStorage.write({ version: '40', frames: 'old', user: 'old' });
  // IndexedDB cannot clone a function, so `put` throws. "frames" comes first in the changes and
  // its request is already made by then, so it must be undone.
  const refused = (() => 'cannot be stored') as unknown as string;
  await expect(stateStorage.write({ frames: 'new', user: refused, version: undefined })).rejects.toThrow();
  expect(await readAll()).toEqual({ version: '40', frames: 'old', user: 'old' });
});
