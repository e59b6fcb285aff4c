import { desk } from '@/platform/desk';
import type { Marketing } from './types';

const log = (name: string, data?: unknown) => void desk.log('marketing', name, data);

/** The desk shows the calls, and sends its cards when it sees a request to refresh them. */
export const marketing: Marketing = {
  changeUser: id => log('changeUser', { id }),
  forgetUser: () => log('forgetUser'),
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
