import { desk } from '@/platform/desk';
import type { Marketing } from './types';

const log = (name: string, data?: unknown) => void desk.log('marketing', name, data);

/** The desk answers "requestContentCardsRefresh" in its log with a message of the cards it holds. */
export const marketing: Marketing = {
  changeUser: id => log('changeUser', { id }),
  registerPushToken: token => log('registerPushToken', { hasToken: token !== '' }),
  setFirstName: firstName => log('setFirstName', { firstName }),
  setLastName: lastName => log('setLastName', { lastName }),
  setEmail: email => log('setEmail', { email }),
  requestImmediateDataFlush: () => log('requestImmediateDataFlush'),
  requestContentCardsRefresh: () => log('requestContentCardsRefresh'),
  logCustomEvent: (name, properties) => log(name, properties),
  logContentCardImpression: id => log('logContentCardImpression', { id }),
  logContentCardDismissed: id => log('logContentCardDismissed', { id }),
  subscribeToContentCards: listener => desk.on('cards', ({ cards }) => listener({ cards })),
};
