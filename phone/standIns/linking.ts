import { device, noted, subscribe } from './device';

export const openLink = (url: string) => void device.events.emit('linking.url', { url });

export default {
  addEventListener: (event: string, listener: (event: { url: string }) => void) =>
    subscribe(`linking.${event}`, listener),
  getInitialURL: async () => null,
  // No other application is installed.
  canOpenURL: async (url: string) => /^https?:/.test(url),
  openURL: async (url: string) => noted('linking.openURL')(url),
  openSettings: async () => noted('linking.openSettings')(),
};
