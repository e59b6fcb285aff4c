import { device, noted, subscribe } from './device';

/** Follows a link, which starts the application if it does not run. */
export function openLink(url: string) {
  if (!device.events.emit('linking.url', { url })) device.openedLink = url;
}

export default {
  addEventListener: (event: string, listener: (event: { url: string }) => void) =>
    subscribe(`linking.${event}`, listener),
  getInitialURL: async () => device.openedLink,
  // No other application is installed.
  canOpenURL: async (url: string) => /^https?:/.test(url),
  openURL: async (url: string) => noted('linking.openURL')(url),
  openSettings: async () => noted('linking.openSettings')(),
};
