import { platformName } from '../os';
import type { TransportAnswer, UploadTransport } from './types';

export const requestHeaders = (token: string) => ({
  Authorization: `Bearer ${token}`,
  source: 'mobile',
  devicePlatform: platformName,
});

export function toAnswer(status: number, text: string): TransportAnswer {
  try {
    return { status, body: JSON.parse(text) };
  } catch {
    return { status, body: undefined };
  }
}

export const postJson: UploadTransport['post'] = async (url, token, body, signal) => {
  const response = await fetch(url, {
    method: 'POST',
    credentials: 'omit',
    headers: { ...requestHeaders(token), 'content-type': 'application/json' },
    body: JSON.stringify(body),
    signal,
  });
  return toAnswer(response.status, await response.text());
};
