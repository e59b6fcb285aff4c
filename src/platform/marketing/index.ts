import { buildValue } from '@/platform/buildConfig';
import { isIOS } from '@/platform/os';
import type { Marketing } from './types';

type Sdk = typeof import('@braze/react-native-sdk');

let started: Sdk | undefined;

/** Started at its first use; a build without a key has none. */
function braze(): Sdk | undefined {
  const key = buildValue(isIOS ? 'BRAZE_IOS_KEY' : 'BRAZE_ANDROID_KEY');
  const endpoint = buildValue('BRAZE_ENDPOINT');
  if (started || !key || !endpoint) return started;
  const sdk: Sdk = require('@braze/react-native-sdk').default;
  sdk.initialize(key, endpoint);
  // An iPhone remembers that the last sign-out has turned it off.
  sdk.enableSDK();
  started = sdk;
  return sdk;
}

export const marketing: Marketing = {
  changeUser: id => braze()?.changeUser(id),
  forgetUser() {
    started?.wipeData();
    started = undefined;
  },
  registerPushToken: token => braze()?.registerPushToken(token),
  setFirstName: name => braze()?.setFirstName(name),
  setLastName: name => braze()?.setLastName(name),
  setEmail: email => braze()?.setEmail(email),
  requestImmediateDataFlush: () => braze()?.requestImmediateDataFlush(),
  requestContentCardsRefresh: () => braze()?.requestContentCardsRefresh(),
  logCustomEvent: (name, properties) => braze()?.logCustomEvent(name, properties),
  logContentCardImpression: cardId => braze()?.logContentCardImpression(cardId),
  logContentCardDismissed: cardId => braze()?.logContentCardDismissed(cardId),
  subscribeToContentCards(listener) {
    const subscription = braze()?.addListener('contentCardsUpdated', ({ cards }) => listener({ cards }));
    return () => subscription?.remove();
  },
};
