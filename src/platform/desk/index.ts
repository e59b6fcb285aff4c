import { deviceInfo } from '../deviceInfo';
import type { DeskChannel, DeskEvent, DeskLogEntry, DeskState } from './types';

// Long enough for a local service; without one the application must not wait noticeably.
const FIRST_MESSAGE_TIMEOUT = 1000;

type Listener = (event: DeskEvent) => void;

const state: Partial<DeskState> = {};
const listeners = new Set<Listener>();
let isPresent = false;
let ready: Promise<void> | undefined;

async function open(): Promise<void> {
  if (typeof EventSource === 'undefined') return;
  // The sign-in names the same device, so the service knows whose notifications belong here.
  const device = encodeURIComponent(await deviceInfo.uniqueId());
  await new Promise<void>(resolve => {
    const source = new EventSource(`/desk/events?device=${device}`);
    source.onopen = () => {
      isPresent = true;
    };
    source.onmessage = message => {
      const event = JSON.parse(message.data) as DeskEvent;
      if (event.type === 'state') Object.assign(state, event.state);
      resolve();
      for (const listener of [...listeners]) listener(event);
    };
    source.onerror = () => resolve();
    setTimeout(resolve, FIRST_MESSAGE_TIMEOUT);
  });
}

function connect(): Promise<void> {
  ready ??= open();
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
  on<Type extends DeskEvent['type']>(
    type: Type,
    listener: (event: Extract<DeskEvent, { type: Type }>) => void,
  ): () => void {
    const filtered: Listener = event => {
      if (event.type === type) listener(event as Extract<DeskEvent, { type: Type }>);
    };
    listeners.add(filtered);
    connect();
    return () => listeners.delete(filtered);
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
