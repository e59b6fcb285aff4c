import { deviceInfo } from '@/platform/deviceInfo';
import type { DeskChannel, DeskEvents, DeskLogEntry, DeskState } from './types';

// Long enough for a local service; without one the application must not wait noticeably.
const FIRST_STATE_TIMEOUT = 1000;

type Listener<Name extends keyof DeskEvents> = (data: DeskEvents[Name]) => void;

const listeners: { [Name in keyof DeskEvents]: Set<Listener<Name>> } = {
  state: new Set(),
  push: new Set(),
  link: new Set(),
  page: new Set(),
  action: new Set(),
  cards: new Set(),
  memoryWarning: new Set(),
};
let state: Partial<DeskState> = {};
let isPresent = false;
let ready: Promise<void> | undefined;

/** Names this browser as a push token names a phone; the sign-in tells it to the service. */
export const browserPushToken = async () => `browser-${await deviceInfo.uniqueId()}`;

function forward<Name extends keyof DeskEvents>(source: EventSource, name: Name): void {
  source.addEventListener(name, (event: MessageEvent<string>) => {
    const data = JSON.parse(event.data) as DeskEvents[Name];
    for (const listener of [...listeners[name]]) listener(data);
  });
}

async function open(): Promise<void> {
  if (typeof EventSource === 'undefined') return;
  const key = encodeURIComponent(await browserPushToken());
  await new Promise<void>(resolve => {
    const source = new EventSource(`/desk/events?key=${key}`);
    listeners.state.add(whole => {
      isPresent = true;
      state = whole;
      resolve();
    });
    for (const name of Object.keys(listeners) as (keyof DeskEvents)[]) forward(source, name);
    source.onerror = () => resolve();
    setTimeout(resolve, FIRST_STATE_TIMEOUT);
  });
}

function connect(): Promise<void> {
  // Only a development build lets a page steer it.
  ready ??= process.env.EXPO_PUBLIC_IS_RELEASE === 'true' ? Promise.resolve() : open();
  return ready;
}

/** The line to the local service's desk, which steers what a browser has no device for. Browser variants only. */
export const desk = {
  /** The desk's choice, or the given value when there is no desk or it has none. */
  async read<Key extends keyof DeskState>(key: Key, otherwise: DeskState[Key]): Promise<DeskState[Key]> {
    await connect();
    const chosen = state[key];
    return chosen === undefined ? otherwise : (chosen as DeskState[Key]);
  },

  /** The result ends the subscription. */
  on<Name extends keyof DeskEvents>(name: Name, listener: Listener<Name>): () => void {
    void connect();
    listeners[name].add(listener);
    return () => listeners[name].delete(listener);
  },

  /** Shows a call that a phone would hand to an outside service or to the system. */
  async log(channel: DeskChannel, name: string, data?: unknown): Promise<void> {
    await connect();
    if (!isPresent) return;
    const entry: DeskLogEntry = { channel, name, data };
    await fetch('/desk/log', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(entry),
    }).catch(() => undefined);
  },
};
