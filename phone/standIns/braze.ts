import type { ContentCard } from '@/platform/marketing/types';
import { callsOf, device, noted, subscribe } from './device';

/** The SDK drops whatever it is told before it has its key. */
const onceStarted =
  (name: string) =>
  (...values: unknown[]) => {
    if (callsOf('braze.initialize').length > 0) noted(`braze.${name}`)(...values);
    else device.faults.add(`Braze's ${name} was called before its start`);
  };

const orders = [
  'changeUser',
  'registerPushToken',
  'setFirstName',
  'setLastName',
  'setEmail',
  'requestImmediateDataFlush',
  'requestContentCardsRefresh',
  'logCustomEvent',
  'logContentCardImpression',
  'logContentCardDismissed',
];

export const deliverCards = (cards: ContentCard[]) =>
  void device.events.emit('braze.contentCardsUpdated', { cards });

export default {
  ...Object.fromEntries(orders.map(name => [name, onceStarted(name)])),
  initialize: noted('braze.initialize'),
  addListener: (event: string, listener: (update: unknown) => void) => subscribe(`braze.${event}`, listener),
};
