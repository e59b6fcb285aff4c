import type { ServerResponse } from 'node:http';
import type { DeskState as DeviceState } from '@/platform/desk/types';
import { lentShopSecret } from '../shop/lentShopSecret';

/** How the next matching responses differ from what the service would say. */
export interface Fault {
  /** A part of the path, or a pattern with "*". */
  path: string;
  method?: string;
  status?: number;
  /** Milliseconds before the response leaves. */
  delay?: number;
  /** What the response waits for. */
  until?: Promise<void>;
  body?: unknown;
  notJson?: boolean;
  /** Closes the connection without a response. */
  drop?: boolean;
  /** Does what was asked, then closes the connection without a response. */
  loseResponse?: boolean;
  /** How many responses it applies to; once when missing. */
  times?: number;
}

export interface LoggedRequest {
  at: number;
  method: string;
  url: string;
  status: number;
  milliseconds: number;
  username?: string;
}

/** Beside these two: the Wi-Fi name, position, accounts and so on that the browser build has no device for. */
export interface DeskState extends Partial<Omit<DeviceState, 'offline' | 'permissions'>> {
  offline: boolean;
  /** Answers to permission questions by name: "granted", "denied", "blocked", "limited" or "ask". */
  permissions: Record<string, string>;
}

interface Listener {
  response: ServerResponse;
  notificationKey: string | null;
}

/** Frames that wait on the network of every phone until somebody connects them. */
export const newFrames = [
  { serialNumber: 'LM15N4V7X2', model: 'K15T-02', color: 'white' },
  { serialNumber: 'LM10R9J3T6', model: 'K10S-01', color: 'oak' },
  { serialNumber: 'LM09W5H8B3', model: 'K09C-01', color: 'white' },
].map(frame => ({ name: `LumoraNSDServer ${frame.serialNumber}`, txt: { isPaired: 'false', ...frame } }));

const LOG_LENGTH = 2000;
// With no application named, only the desk's own page listens.
const NOBODY = new Set<string>();

// Tokens travel in some URLs and must not stay readable in a log.
const hideSecrets = (url: string) =>
  url.replace(/((?:access_)?token|signature|header)=[^&]+/gi, '$1=…').replace(/(\/input\/)[^/#]+/, '$1…');

const escapePattern = (text: string) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '.*');

/** The switches and logs with which people and tests play the world around the application. */
export class Desk {
  state: DeskState = { offline: false, permissions: {}, foundFrames: newFrames, shopSecret: lentShopSecret };
  readonly requests: LoggedRequest[] = [];
  readonly reports: Record<string, unknown>[] = [];
  /** Content cards for everybody, sent when they change and whenever the application asks. */
  cards: unknown[] = [];
  private faults: Required<Pick<Fault, 'path' | 'times'>>[] = [];
  private readonly listeners = new Set<Listener>();

  addFault(fault: Fault) {
    this.faults.push({ times: 1, ...fault });
    this.send('faults', this.faults, NOBODY);
  }

  /** Keeps the responses to a path back until the returned function is called. */
  holdBack(path: string) {
    let letGo = () => {};
    const until = new Promise<void>(go => {
      letGo = go;
    });
    this.addFault({ path, until, times: Number.POSITIVE_INFINITY });
    return letGo;
  }

  clearFaults() {
    this.faults = [];
    this.send('faults', this.faults, NOBODY);
  }

  pendingFaults(): Fault[] {
    return this.faults;
  }

  /** The fault for this request, if one waits; uses it up. */
  takeFault(method: string, url: string): Fault | undefined {
    const fault = this.faults.find((entry: Fault) => {
      const fits = new RegExp(escapePattern(entry.path)).test(url);
      return fits && (!entry.method || entry.method.toUpperCase() === method);
    });
    if (!fault) return undefined;
    fault.times -= 1;
    if (fault.times <= 0) this.faults = this.faults.filter(entry => entry !== fault);
    this.send('faults', this.faults, NOBODY);
    return fault;
  }

  logRequest(entry: LoggedRequest) {
    this.requests.push({ ...entry, url: hideSecrets(entry.url) });
    if (this.requests.length > LOG_LENGTH) this.requests.shift();
    this.send('request', this.requests.at(-1), NOBODY);
  }

  report(entry: Record<string, unknown>) {
    const report = { at: Date.now(), ...entry };
    this.reports.push(report);
    if (this.reports.length > LOG_LENGTH) this.reports.shift();
    this.send('report', report, NOBODY);
  }

  listen(response: ServerResponse, notificationKey: string | null) {
    const listener = { response, notificationKey };
    this.listeners.add(listener);
    response.on('close', () => this.listeners.delete(listener));
    this.sendTo(listener, 'state', this.state);
  }

  /** With keys given, only applications that registered under one of them hear the event, and the desk itself. */
  send(event: string, data: unknown, notificationKeys?: Set<string>) {
    for (const listener of this.listeners) {
      const key = listener.notificationKey;
      if (!notificationKeys || !key || notificationKeys.has(key)) this.sendTo(listener, event, data);
    }
  }

  private sendTo({ response }: Listener, event: string, data: unknown) {
    response.write(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`);
  }

  close() {
    for (const { response } of this.listeners) response.end();
  }
}
