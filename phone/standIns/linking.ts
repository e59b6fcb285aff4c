import { Platform } from 'react-native';
import { pluginOptions } from './builtConfig';
import { device, noted, subscribe } from './device';

/**
 * Whether a share or a tapped notification reaches the application. Its card stays among the last ones when the system
 * ends it; Android then rebuilds the screen, and hands over what opens it before Expo listens.
 */
export const isIntentHeard = () =>
  Platform.OS === 'ios' || device.hasScreens || !!pluginOptions('./native/withNewIntents');

/**
 * Follows a link, which starts the application if it does not run. A process without screens hears of it on an iPhone
 * only, and nothing keeps it for a script that does not listen; on Android the new screens name it as their own.
 */
export function openLink(url: string) {
  const isAndroid = Platform.OS === 'android';
  if (isAndroid ? device.hasScreens : device.isRunning) device.events.emit('linking.url', { url });
  if (isAndroid || !device.isRunning) device.openedLink = url;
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
