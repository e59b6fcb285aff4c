import { EventEmitter } from 'node:events';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { ImagePickerAsset } from 'expo-image-picker';
import type { DiscoveredService } from '@/platform/mdnsBrowser/types';

/** What the system asks the user about, however many permissions it has for it. */
export type Subject = 'camera' | 'localNetwork' | 'location' | 'notifications' | 'photos' | 'tracking';

export interface PlannedNotification {
  identifier?: string;
  content: object;
  trigger: { type: string; seconds?: number };
}

interface Device {
  /** Stands for the application's sandbox; files in it are real. */
  folder: string;
  /** Where the build's service URL leads. */
  serviceOrigin: string;
  requestsUnderWay: number;
  isRunning: boolean;
  /** The manifest of the over-the-air update whose script runs in place of the installed one. */
  update?: object;
  /** The system may take them and leave the process. */
  hasScreens: boolean;
  /** How many processes of the application have ended. */
  endedProcesses: number;
  /** What native code tells the script. */
  events: EventEmitter;
  /** What the script asked of native code and a test may want to know. */
  calls: { name: string; values: unknown[] }[];
  /** What would have ended the application, or shown as a fault, on a phone. */
  faults: Set<string>;
  keychain: Map<string, string>;
  database: Map<string, string>;
  /** The database takes nothing more; the keychain still does. */
  isFull: boolean;
  keyValues: Map<string, string>;
  hasPushService: boolean;
  /** What the user answers when the system asks; without an entry they allow it. */
  answers: Partial<Record<Subject, 'allow' | 'select some' | 'refuse'>>;
  /** Settles when they have read the question. */
  read: () => Promise<unknown>;
  /** What the user has granted, by permission, and how often they refused. A new phone has neither. */
  access: Map<string, 'granted' | 'limited'>;
  refusals: Map<Subject, number>;
  /** What the user chooses when the picker opens next. */
  picks: ImagePickerAsset[];
  /** What they have chosen while Android had ended the application behind the picker. */
  pendingPicks: ImagePickerAsset[];
  /** Files of the library that the phone has moved to the cloud. */
  inCloud: Set<string>;
  /** When an iPhone's library got an item, by the id that its picker gives. */
  keptSince: Map<string, number>;
  /** How long it takes to copy them, when the picker has closed already. */
  copyingMs: number;
  /** Android needs the memory and ends the application while the camera is in front. */
  endsBehindCamera: boolean;
  /** The frames that wait to be paired in the Wi-Fi network. */
  nearby: DiscoveredService[];
  /** What another application has shared, until somebody forgets it; on Android the end of the process does. */
  shared: ImagePickerAsset[];
  /** What the system names as the link that has opened the application. */
  openedLink: string | null;
  /** The notification that the user opened last. */
  openedNotification: unknown;
  /** What an iPhone got for an application that had ended: it starts no script for that, and hands it to the next one. */
  waitingPushes: unknown[];
  /** The notifications that are planned, by identifier, and the buttons beneath them. Both outlive the process. */
  planned: Map<string, PlannedNotification>;
  buttons: { identifier: string; options?: { opensAppToForeground?: boolean } }[];
}

/** The phone beneath the script, shared by all stand-ins. */
export const device: Device = {
  folder: mkdtempSync(join(tmpdir(), 'lumora-phone-')),
  serviceOrigin: '',
  requestsUnderWay: 0,
  isRunning: false,
  hasScreens: false,
  endedProcesses: 0,
  events: new EventEmitter().setMaxListeners(0),
  calls: [],
  faults: new Set(),
  keychain: new Map(),
  database: new Map(),
  isFull: false,
  keyValues: new Map(),
  hasPushService: true,
  answers: {},
  read: () => new Promise(done => setTimeout(done, 500)),
  access: new Map(),
  refusals: new Map(),
  picks: [],
  pendingPicks: [],
  inCloud: new Set(),
  keptSince: new Map(),
  copyingMs: 0,
  endsBehindCamera: false,
  nearby: [],
  shared: [],
  openedLink: null,
  openedNotification: null,
  waitingPushes: [],
  planned: new Map(),
  buttons: [],
};

export const pathOf = (uri: string) => (uri.startsWith('file:') ? fileURLToPath(uri) : uri);

/** A native function that only takes note of its call. */
export const noted =
  (name: string) =>
  (...values: unknown[]) =>
    void device.calls.push({ name, values });

export const callsOf = (name: string) =>
  device.calls.filter(call => call.name === name).map(({ values }) => values);

export function subscribe<Value>(event: string, listener: (value: Value) => void) {
  device.events.on(event, listener);
  return { remove: () => void device.events.off(event, listener) };
}

/** Native work that outlasts the process which has asked for it tells nobody of its result. */
export function toScript<Result>(work: Promise<Result>): Promise<Result> {
  const { endedProcesses } = device;
  return new Promise((resolve, reject) => {
    const hasEnded = () => device.endedProcesses > endedProcesses;
    work.then(
      result => hasEnded() || resolve(result),
      error => hasEnded() || reject(error),
    );
  });
}
