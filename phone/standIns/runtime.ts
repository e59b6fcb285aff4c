import { sep } from 'node:path';
import { WebSocket } from 'ws';
import { FormRequest } from './formRequest';
import { toService } from './network';

/** Hermes has no `toSorted`. The local service shares these built-ins and may go on using it. */
function takeAwayToSorted() {
  const original = Array.prototype.toSorted;
  Object.defineProperty(Array.prototype, 'toSorted', {
    value(this: unknown[], compare?: (one: unknown, other: unknown) => number) {
      const caller = new Error().stack?.split('\n')[2] ?? '';
      if (!caller.includes(`${sep}service${sep}`)) throw new TypeError('Hermes has no toSorted');
      return original.call(this, compare);
    },
  });
}

const timers = new Set<NodeJS.Timeout>();
let isSwitchedOff = false;

const tracked =
  (start: (...values: Parameters<typeof setTimeout>) => NodeJS.Timeout) =>
  (...values: Parameters<typeof setTimeout>) => {
    const timer = start(...values);
    if (isSwitchedOff) clearTimeout(timer);
    else timers.add(timer);
    return timer;
  };

/** An application never stops its timers: they end with its process, which here goes on to other tests. */
export function switchOff() {
  isSwitchedOff = true;
  for (const timer of timers) clearTimeout(timer);
}

class ServiceSocket extends WebSocket {
  constructor(url: string, protocols?: string | string[]) {
    super(toService(url), protocols);
  }
}

/** Views can be asked for their place; the preset's cannot. */
function placeViews() {
  const { default: methods } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods');
  methods.getBoundingClientRect = () => ({ x: 0, y: 0, width: 390, height: 600 });
}

/** The globals of a phone, where Node's differ. */
export function installRuntime() {
  takeAwayToSorted();
  placeViews();
  const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
  Object.assign(globalThis, {
    FormData: installFormDataPatch(jest.requireActual('react-native/Libraries/Network/FormData').default),
    WebSocket: ServiceSocket,
    XMLHttpRequest: FormRequest,
    setTimeout: tracked(setTimeout),
    setInterval: tracked(setInterval),
  });
}
