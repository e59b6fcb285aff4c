import { platformName } from '../os';
import type { TransportResponse, UploadTransport } from './types';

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

export const postJson: UploadTransport['post'] = async (url, token, body, signal) => {
  const response = await fetch(url, {
    method: 'POST',
    credentials: 'omit',
    headers: { ...requestHeaders(token), 'content-type': 'application/json' },
    body: JSON.stringify(body),
    signal,
  });
  return toResponse(response.status, await response.text());
};
