export interface DiscoveredService {
  name: string;
  txt?: { isPaired?: string; model?: string; color?: string; serialNumber?: string };
}

export interface MdnsEvents {
  start: () => void;
  resolved: (service: DiscoveredService) => void;
  /** The name of a service that has gone. */
  remove: (name: string) => void;
  stop: () => void;
  error: (error: unknown) => void;
}

/** Finds services on the local network. One instance a process; what was found is kept after `stop`. */
export interface MdnsBrowser {
  scan(type: string, protocol: string, domain: string): void;
  stop(): void;
  getServices(): DiscoveredService[];
  /** The result ends the subscription. */
  on<Event extends keyof MdnsEvents>(event: Event, listener: MdnsEvents[Event]): () => void;
}
