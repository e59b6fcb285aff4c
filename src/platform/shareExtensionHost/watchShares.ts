import { links } from '@/platform/links';

/** The system opens the application with this link once it has taken the items. */
const isShareLink = (url: string) => /^[\w.]+:\/\/expo-sharing/.test(url);

const listeners = new Set<() => void>();

export function announceClosing() {
  for (const listener of [...listeners]) listener();
}

export function watchShares(listener: () => void) {
  listeners.add(listener);
  const unsubscribe = links.subscribe(url => isShareLink(url) && listener());
  return () => {
    listeners.delete(listener);
    unsubscribe();
  };
}
