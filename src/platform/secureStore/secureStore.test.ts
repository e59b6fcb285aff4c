import 'fake-indexeddb/auto';
import { MessageChannel, receiveMessageOnPort } from 'node:worker_threads';
import { openDB } from 'idb';
import { secureStore } from './index.web';

// The test preset's own structuredClone turns keys into plain records; a message port copies as browsers do.
globalThis.structuredClone = <Value>(value: Value): Value => {
  const { port1, port2 } = new MessageChannel();
  port1.postMessage(value);
  const copy = receiveMessageOnPort(port2)?.message;
  port1.close();
  return copy;
};

test('keeps entries apart by kind, server and service', async () => {
  await secureStore.setGeneric('accesstoken', 'secret-token');
  await secureStore.setGeneric('accesstoken', 'other', { service: 'other' });
  await secureStore.setInternet('termsofservice', 'group', 'true');

  expect(await secureStore.getGeneric()).toEqual({ username: 'accesstoken', password: 'secret-token' });
  expect(await secureStore.getInternet('termsofservice')).toEqual({ username: 'group', password: 'true' });
  expect(await secureStore.getInternet('isfullstorage')).toBeUndefined();

  await secureStore.resetGeneric();
  expect(await secureStore.getGeneric()).toBeUndefined();
  expect((await secureStore.getGeneric({ service: 'other' }))?.password).toBe('other');
});

test('a removal that nobody waited for does not take the entry written after it', async () => {
  void secureStore.setGeneric('accesstoken', 'old');
  void secureStore.resetGeneric();
  void secureStore.setGeneric('accesstoken', 'signed out');
  expect((await secureStore.getGeneric())?.password).toBe('signed out');
});

test('the database holds neither the secret nor a key that can be read out', async () => {
  await secureStore.setGeneric('accesstoken', 'secret-token');
  const database = await openDB('lumora-secrets');
  const entries = (await database.getAll('entries')) as { data: ArrayBuffer }[];
  expect(entries.length).toBeGreaterThan(0);
  for (const { data } of entries) expect(Buffer.from(data).toString('latin1')).not.toContain('secret-token');
  const [key] = (await database.getAll('keys')) as CryptoKey[];
  await expect(crypto.subtle.exportKey('raw', key as CryptoKey)).rejects.toThrow();
});
