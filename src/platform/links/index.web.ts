import { desk } from '@/platform/desk';
import type { Links } from './types';
import { isWebUrl, requireWebUrl } from './webUrl';

const canOpen = (url: string) => isWebUrl(url) || /^(mailto|tel|sms):/i.test(url);

async function open(url: string): Promise<void> {
  if (!canOpen(url)) throw new Error('Nothing on this device can open the address');
  // Before anything is awaited: browsers only open a window straight from a press.
  if (isWebUrl(url)) globalThis.open(url, '_blank', 'noopener');
  else location.assign(url);
  // Without the query, which may carry a token.
  void desk.log('device', 'open', { url: url.split('?')[0] });
}

export const links: Links = {
  initialLink: async () => new URLSearchParams(location.search).get('link') ?? undefined,
  subscribe: listener => desk.on('link', ({ url }) => listener(url)),
  canOpen: async url => canOpen(url),
  open,
  async openWebPage(url) {
    if (!isWebUrl(url)) return requireWebUrl(url);
    return open(url);
  },
};
