import type { EventEmitter } from 'node:events';
import Zeroconf from 'react-native-zeroconf';
import type { DiscoveredService, MdnsBrowser } from './types';

let browser: Zeroconf | undefined;

// Made at the first use, because it subscribes to the device at once.
function instance(): Zeroconf {
  browser ??= new Zeroconf();
  return browser;
}

export const mdnsBrowser: MdnsBrowser = {
  scan: (type, protocol, domain) => instance().scan(type, protocol, domain),
  stop: () => instance().stop(),
  getServices: () => Object.values(instance().getServices()) as DiscoveredService[],
  on(event, listener) {
    const emitter: EventEmitter = instance();
    emitter.on(event, listener);
    return () => emitter.removeListener(event, listener);
  },
};
