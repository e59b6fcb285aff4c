import { Linking } from 'react-native';
import { isIOS } from '@/platform/os';
import type { Links } from './types';
import { requireWebUrl } from './webUrl';

let isAsked = false;

export const links: Links = {
  async initialLink() {
    // An iPhone names the link that started the process for ever; that of later screens comes as an event.
    if (isIOS && isAsked) return undefined;
    isAsked = true;
    return (await Linking.getInitialURL()) ?? undefined;
  },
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
