import { WebSocket } from 'ws';
import { device } from './device';
import { FormRequest } from './formRequest';
import { toService } from './network';
import { beginTimers, endTimers, isFromService } from './timers';

/** Hermes has no `toSorted`. */
export function takeAwayToSorted() {
  const original = Array.prototype.toSorted;
  Object.defineProperty(Array.prototype, 'toSorted', {
    value(this: unknown[], compare?: (one: unknown, other: unknown) => number) {
      if (!isFromService(new Error())) throw new TypeError('Hermes has no toSorted');
      return original.call(this, compare);
    },
  });
}

class ServiceSocket extends WebSocket {
  constructor(url: string, protocols?: string | string[]) {
    super(toService(url), protocols);
    device.events.once('process.end', () => {
      this.removeAllListeners();
      this.on('error', () => undefined).terminate();
    });
  }
}

/** Views can be asked for their place; the preset's cannot. */
function placeViews() {
  const { default: methods } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods');
  methods.getBoundingClientRect = () => ({ x: 0, y: 0, width: 390, height: 600 });
}

/** Native modules of packages whose own script runs; each is made when the script asks for it. */
const nativeModules = {
  ExponentConstants: { configurable: true, get: () => require('./system').nativeConstants },
  ExpoUpdates: { configurable: true, get: () => require('./system').nativeUpdates },
};

/** The globals that a process begins with, where Node's differ. */
export function beginProcess() {
  device.isRunning = true;
  placeViews();
  Object.defineProperties(globalThis.expo.modules, nativeModules);
  // By this, packages tell whether there are layout effects.
  Object.defineProperty(globalThis, 'navigator', { value: { product: 'ReactNative' }, configurable: true });
  const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
  Object.assign(globalThis, {
    FormData: installFormDataPatch(jest.requireActual('react-native/Libraries/Network/FormData').default),
    WebSocket: ServiceSocket,
    XMLHttpRequest: FormRequest,
  });
  beginTimers();
}

/** Ends the application without a word to it: nothing that it waits for comes any more. */
export async function endProcess() {
  endTimers();
  device.endedProcesses += 1;
  device.isRunning = false;
  device.hasScreens = false;
  device.events.emit('process.end');
  device.events.removeAllListeners();
  device.openedLink = null;
  device.openedNotification = null;
  device.calls = [];
  // What it was doing at that moment comes to its end.
  for (let turn = 0; turn < 10; turn += 1) await new Promise(resolve => setImmediate(resolve));
}
