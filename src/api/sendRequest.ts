import { connectionLost } from '@/core/failure';
import { isBrowser } from '@/platform/os';

// A browser that may keep a response lets the same question asked meanwhile wait for it. Phones don't, and would add
// a word to the URL.
const ownResponse: RequestInit = isBrowser ? { cache: 'no-store' } : {};

/** A request that needs none of the rules of `callApi`. */
export const sendRequest = (url: string, request?: RequestInit): Promise<Response> =>
  fetch(url, { credentials: 'omit', ...ownResponse, ...request }).catch(() => {
    throw connectionLost();
  });
