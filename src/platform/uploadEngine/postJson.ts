import { platformName } from '../os';
import type { TransportResponse, UploadTransport } from './types';

/**
 * When a network goes away, a browser may wait for the response for ever, and an iPhone for the rest of one that has
 * begun. In ms.
 */
export const LONGEST_SILENCE = 120_000;

export const requestHeaders = (token: string) => ({
  Authorization: `Bearer ${token}`,
  source: 'mobile',
  devicePlatform: platformName,
});

export function toResponse(status: number, text: string): TransportResponse {
  try {
    return { status, body: JSON.parse(text) };
  } catch {
    return { status, body: undefined };
  }
}

async function post(url: string, token: string, body: object, signal: AbortSignal) {
  const response = await fetch(url, {
    method: 'POST',
    credentials: 'omit',
    headers: { ...requestHeaders(token), 'content-type': 'application/json' },
    body: JSON.stringify(body),
    signal,
  });
  return toResponse(response.status, await response.text());
}

export const postJson: UploadTransport['post'] = (url, token, body, signal) =>
  new Promise((resolve, reject) => {
    const request = new AbortController();
    // An iPhone that has the headers says nothing about a cancelled request either.
    function giveUp() {
      request.abort();
      reject(new Error('The connection was lost'));
    }
    const silence = setTimeout(giveUp, LONGEST_SILENCE);
    signal.addEventListener('abort', giveUp);
    if (signal.aborted) giveUp();
    post(url, token, body, request.signal)
      .then(resolve, reject)
      .finally(() => {
        clearTimeout(silence);
        signal.removeEventListener('abort', giveUp);
      });
  });
