import type { ContentCardsUpdate, Marketing } from './types';

type Listener = (update: ContentCardsUpdate) => void;

let sdk: Marketing | undefined;
const subscriptions = new Map<Listener, (() => void) | undefined>();

/**
 * The SDK needs the account's key and endpoint in the native project, so this code builds without it. A
 * build that has them calls this once; subscriptions made before are handed over.
 */
export function plugMarketing(service: Marketing): void {
  sdk = service;
  for (const listener of subscriptions.keys()) {
    subscriptions.set(listener, service.subscribeToContentCards(listener));
  }
}

export const marketing: Marketing = {
  changeUser: id => sdk?.changeUser(id),
  registerPushToken: token => sdk?.registerPushToken(token),
  setFirstName: name => sdk?.setFirstName(name),
  setLastName: name => sdk?.setLastName(name),
  setEmail: email => sdk?.setEmail(email),
  requestImmediateDataFlush: () => sdk?.requestImmediateDataFlush(),
  requestContentCardsRefresh: () => sdk?.requestContentCardsRefresh(),
  logCustomEvent: (name, properties) => sdk?.logCustomEvent(name, properties),
  logContentCardImpression: cardId => sdk?.logContentCardImpression(cardId),
  logContentCardDismissed: cardId => sdk?.logContentCardDismissed(cardId),
  subscribeToContentCards(listener) {
    subscriptions.set(listener, sdk?.subscribeToContentCards(listener));
    return () => {
      subscriptions.get(listener)?.();
      subscriptions.delete(listener);
    };
  },
};
