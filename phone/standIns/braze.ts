import type { ContentCard } from '@/platform/marketing/types';
import { device, noted, subscribe } from './device';

let hasKey = false;
let isEnabled = true;

/** The SDK drops whatever it is told before it has its key, and after its data was wiped. */
const onceStarted =
  (name: string) =>
  (...values: unknown[]) => {
    if (hasKey && isEnabled) noted(`braze.${name}`)(...values);
    else device.faults.add(`Braze's ${name} was called while it was off`);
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
  initialize(...values: unknown[]) {
    hasKey = true;
    noted('braze.initialize')(...values);
  },
  wipeData() {
    isEnabled = false;
    noted('braze.wipeData')();
  },
  enableSDK() {
    isEnabled = true;
  },
  addListener: (event: string, listener: (update: unknown) => void) => subscribe(`braze.${event}`, listener),
};
