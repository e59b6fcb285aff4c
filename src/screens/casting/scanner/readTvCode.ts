import { isWebUrl } from '@/platform/links/webUrl';

export type TvCode = { kind: 'tv'; token: string } | { kind: 'invalid' } | { kind: 'other' };

/** What a scanned text is to us. Its URL is only read, never opened. */
export function readTvCode(text: string): TvCode {
  if (!text.includes('link?token=')) return { kind: 'other' };
  try {
    const token = new URL(isWebUrl(text) ? text : `https://${text}`).searchParams.get('token');
    return token ? { kind: 'tv', token } : { kind: 'other' };
  } catch {
    return { kind: 'invalid' };
  }
}
