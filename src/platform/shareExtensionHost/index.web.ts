import { desk } from '@/platform/desk';
import { links } from '@/platform/links';
import type { ShareExtensionHost } from './types';

let isClosed = false;

/** `?share` in the address opens the application as another one's share sheet would; the desk has the items. */
export const shareExtensionHost: ShareExtensionHost = {
  isOpen: () => !isClosed && new URLSearchParams(location.search).has('share'),
  data: () => desk.read('shared', { images: [], fileProvider: '' }),
  close() {
    isClosed = true;
    // Does nothing in a window that the user opened; the application then goes on by itself.
    window.close();
  },
  openURL: url => void links.open(url).catch(() => undefined),
};
