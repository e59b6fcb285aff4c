import { Platform } from 'react-native';
import { toScript } from './device';
import { type Answered, open } from './network';

/** Android's client sends so many requests to one host; the others wait until one of them is answered or cancelled. */
let free = Platform.OS === 'android' ? 5 : Number.POSITIVE_INFINITY;
const waiting = new Set<() => void>();

const turn = (signal: AbortSignal) =>
  new Promise<void>((resolve, reject) => {
    waiting.add(resolve);
    signal.addEventListener('abort', () => {
      if (waiting.delete(resolve)) reject(new Error('The request was cancelled'));
    });
  });

function passTurn() {
  const [next] = waiting;
  if (!next) free += 1;
  else if (waiting.delete(next)) next();
}

const answered = new WeakMap<NativeResponse, Answered>();

/** Where the connection breaks on the way, Android takes what has come for all, and an iPhone goes on waiting. */
async function bytesOf(response: NativeResponse) {
  const body = await toScript(
    answered.get(response)?.body ?? Promise.reject(new Error('There is no response')),
  );
  if (!body.isWhole && Platform.OS === 'ios') await new Promise(() => undefined);
  return body.bytes;
}

class NativeResponse {
  addListener() {}
  get status() {
    return answered.get(this)?.status;
  }
  get _rawHeaders() {
    return answered.get(this)?.headers;
  }
  async arrayBuffer() {
    return Uint8Array.from(await bytesOf(this)).buffer;
  }
  async text() {
    return String(await bytesOf(this));
  }
}

class NativeRequest {
  private readonly controller = new AbortController();

  constructor(private readonly response: NativeResponse) {}

  async start(url: string, init: { method: string; headers: [string, string][] }, body: Uint8Array | null) {
    const { signal } = this.controller;
    const headers = Object.fromEntries(init.headers);
    const unsendable = Object.entries(headers).find(([, value]) => /[^\t -~]/.test(value));
    if (Platform.OS === 'android' && unsendable) throw new Error(`Unexpected character in ${unsendable[0]}`);
    if (free === 0) await turn(signal);
    else free -= 1;
    try {
      answered.set(this.response, await open(url, { method: init.method, headers, body, signal }));
    } finally {
      passTurn();
    }
  }

  cancel() {
    this.controller.abort();
  }
}

/** The native half of the `fetch` that phones have, which takes other bodies than a browser's. */
export const ExpoFetchModule = { NativeRequest, NativeResponse };
