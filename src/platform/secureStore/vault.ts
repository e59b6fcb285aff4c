import { browserDatabase } from '@/platform/browserDatabase';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const KEYS = 'keys';
const ENTRIES = 'entries';
const open = browserDatabase('lumora-secrets', [KEYS, ENTRIES]);

// Pages without https have no encryption; their secrets last as long as the page.
const unsealed = new Map<string, string>();
const canEncrypt = () => globalThis.crypto?.subtle !== undefined;

async function encryptionKey(): Promise<CryptoKey> {
  const database = await open();
  const kept: CryptoKey | undefined = await database.get(KEYS, 'entries');
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have made one meanwhile; the first one stays.
  const transaction = database.transaction(KEYS, 'readwrite');
  const first: CryptoKey | undefined = await transaction.store.get('entries');
  if (!first) await transaction.store.put(made, 'entries');
  await transaction.done;
  return first ?? made;
}

/** Texts in the browser's database, encrypted with a key that no script can read out. */
export const vault = {
  async set(entry: string, text: string): Promise<void> {
    if (!canEncrypt()) {
      unsealed.set(entry, text);
      return;
    }
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await encryptionKey(),
      new TextEncoder().encode(text),
    );
    await (await open()).put(ENTRIES, { iv, data } satisfies Sealed, entry);
  },

  async get(entry: string): Promise<string | undefined> {
    if (!canEncrypt()) return unsealed.get(entry);
    const reading: Promise<Sealed | undefined> = (await open()).get(ENTRIES, entry);
    const [sealed, key] = await Promise.all([reading, encryptionKey()]);
    if (!sealed) return undefined;
    const { iv, data } = sealed;
    return new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, data));
  },

  async remove(entry: string): Promise<void> {
    if (canEncrypt()) await (await open()).delete(ENTRIES, entry);
    else unsealed.delete(entry);
  },
};
