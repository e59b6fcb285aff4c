import type { IncomingHttpHeaders } from 'node:http';
import { isIP } from 'node:net';

/** Any other name may be a stranger's that was pointed at this computer. */
function isOwnHost(host = '') {
  const name = host.replace(/:\d+$/, '').replace(/^\[|\]$/g, '');
  return isIP(name) !== 0 || /(^|\.)localhost$/.test(name);
}

/** False for what a page of another site makes a browser send. Programs name no origin, and pass. */
export function isOwnRequest({ host, origin, 'sec-fetch-site': site = 'none' }: IncomingHttpHeaders) {
  const isOwnOrigin = origin === undefined || origin.replace(/^https?:\/\//, '') === host;
  return isOwnHost(host) && isOwnOrigin && (site === 'none' || site === 'same-origin');
}
