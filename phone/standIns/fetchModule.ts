import { Platform } from 'react-native';
import { type Received, send } from './network';

const received = new WeakMap<NativeResponse, Received>();

class NativeResponse {
  addListener() {}
  get status() {
    return received.get(this)?.status;
  }
  get _rawHeaders() {
    return received.get(this)?.headers;
  }
  async arrayBuffer() {
    return Uint8Array.from(received.get(this)?.body ?? []).buffer;
  }
  async text() {
    return String(received.get(this)?.body);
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
    received.set(this.response, await send(url, { method: init.method, headers, body, signal }));
  }

  cancel() {
    this.controller.abort();
  }
}

/** The native half of the `fetch` that phones have, which takes other bodies than a browser's. */
export const ExpoFetchModule = { NativeRequest, NativeResponse };
