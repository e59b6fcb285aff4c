import { Linking } from 'react-native';
import type { Links } from './types';
import { requireWebUrl } from './webUrl';

export const links: Links = {
  initialLink: async () => (await Linking.getInitialURL()) ?? undefined,
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpen: url => Linking.canOpenURL(url),
  open: async url => {
    await Linking.openURL(url);
  },
  async openWebPage(url) {
    await requireWebUrl(url);
    await Linking.openURL(url);
  },
};
