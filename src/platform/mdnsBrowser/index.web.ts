import { desk } from '@/platform/desk';
import type { DiscoveredService, MdnsBrowser, MdnsEvents } from './types';

// Frames answer one by one on a real network; the screen is built for that.
const ANSWER_DELAY = 400;

type Listeners = { [Event in keyof MdnsEvents]: Set<MdnsEvents[Event]> };

const listeners: Listeners = {
  start: new Set(),
  resolved: new Set(),
  remove: new Set(),
  stop: new Set(),
  error: new Set(),
};
let found: DiscoveredService[] = [];
let scanning = 0;
const timers = new Set<ReturnType<typeof setTimeout>>();

function resolve(service: DiscoveredService): void {
  found = [...found.filter(({ name }) => name !== service.name), service];
  for (const listener of listeners.resolved) listener(service);
}

async function scan(): Promise<void> {
  scanning += 1;
  const current = scanning;
  found = [];
  const frames = await desk.read('foundFrames', []);
  if (current !== scanning) return;
  for (const listener of listeners.start) listener();
  frames.forEach((service, index) => {
    timers.add(setTimeout(() => resolve(service), (index + 1) * ANSWER_DELAY));
  });
}

/** Finds the frames that the desk puts on the network. */
export const mdnsBrowser: MdnsBrowser = {
  scan: () => void scan(),
  stop() {
    scanning += 1;
    timers.forEach(clearTimeout);
    timers.clear();
    setTimeout(() => {
      for (const listener of listeners.stop) listener();
    });
  },
  getServices: () => found,
  on(event, listener) {
    listeners[event].add(listener);
    return () => listeners[event].delete(listener);
  },
};
