import { EventEmitter } from 'node:events';
import type { Badge } from '../notifications/badges';
import type { Album, Frame, Friendship, Person, Picture, Playlist } from './records';
import { Tokens } from './tokens';

/** What one domain tells the others; each name carries the arguments of its listeners. */
export interface WorldEvents {
  /** A badge record changed; the real-time channel passes it on. */
  badge: [Badge];
  frameChange: [FrameChange];
  /** A push notification for one person, or for everybody who has the application open. */
  push: [PushNotification];
  /** Uploaded pictures went to friends, named by user name. */
  sentToFriends: [{ sender: Person; friends: string[]; pictures: Picture[] }];
  /** Pictures arrived in a playlist after processing. */
  addedToPlaylist: [{ sender: Person; playlist: Playlist; pictures: Picture[] }];
}

export interface FrameChange {
  frameId: string;
  changeType: string;
  /** JSON text with power, orientation, slideshow, volume or shuffle. */
  changeDetails: string;
  changedAt: number;
}

export interface PushNotification {
  username?: string;
  title: string;
  body: string;
  data?: Record<string, unknown>;
  /** The person taps it; otherwise it arrives while the application is in use. */
  opened?: boolean;
  /** The push address of a device that is left out, since the change was made on it. */
  exceptKey?: string | undefined;
}

export const scenarioWords = (scenario: string) => scenario.split(/[\s,]+/).filter(Boolean);

/** Everything one running service knows. Each service object has its own, so tests never share people or pictures. */
export class World {
  readonly tokens = new Tokens();
  readonly events = new EventEmitter<WorldEvents>();
  readonly people: Person[] = [];
  readonly pictures = new Map<number, Picture>();
  readonly albums: Album[] = [];
  readonly playlists: Playlist[] = [];
  readonly frames: Frame[] = [];
  readonly friendships: Friendship[] = [];
  /** Files that people uploaded, by storage key. */
  readonly files = new Map<string, Buffer>();
  /** Words that change what the service starts with, such as "albums-5000". */
  readonly scenario: string[];
  /** How long uploaded items are "processed" before they appear. */
  processingTime: number;
  /** Who used a browser last; files that are read without a token can still suit the person. */
  readonly lastVisitors = new Map<string, number>();
  private lastId = 100_000;
  private readonly timers = new Set<NodeJS.Timeout>();
  private readonly stores = new Map<unknown, unknown>();

  constructor({ scenario = '', processingTime = 3000 }: { scenario?: string; processingTime?: number } = {}) {
    this.scenario = scenarioWords(scenario);
    this.processingTime = processingTime;
    // Every subscription listens here, and a benchmark may open many.
    this.events.setMaxListeners(0);
  }

  nextId() {
    this.lastId += 1;
    return this.lastId;
  }

  /** The number behind a scenario word: 5000 for "albums-5000", undefined without such a word. */
  scenarioNumber(word: string): number | undefined {
    const found = this.scenario.find(entry => new RegExp(`^${word}[-=]\\d+$`).test(entry));
    return found ? Number(found.slice(word.length + 1)) : undefined;
  }

  later(milliseconds: number, task: () => void) {
    const timer = setTimeout(() => {
      this.timers.delete(timer);
      task();
    }, milliseconds);
    this.timers.add(timer);
  }

  /** Data that belongs to one domain alone, made the first time it is asked for. */
  store<T>(create: (world: World) => T): T {
    if (!this.stores.has(create)) this.stores.set(create, create(this));
    return this.stores.get(create) as T;
  }

  close() {
    for (const timer of this.timers) clearTimeout(timer);
    this.events.removeAllListeners();
  }
}
