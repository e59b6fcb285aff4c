import type { Action } from '@/core/action';
import type { Place, Position } from '@/platform/location/types';
import type { ContentCardsUpdate } from '@/platform/marketing/types';
import type { DiscoveredService } from '@/platform/mdnsBrowser/types';
import type { PermissionStatus } from '@/platform/permissions/types';
import type { SharedData } from '@/platform/shareExtensionHost/types';

export type DeskPermission = 'camera' | 'photos' | 'location' | 'notifications';

/** What the desk of the local service decides in the place of a phone; what it leaves out has a default. */
export interface DeskState {
  offline: boolean;
  /** "ask": not granted yet, and the user will allow it when asked. */
  permissions: Partial<Record<DeskPermission, PermissionStatus | 'ask'>>;
  /** "" = not in a Wi-Fi network. */
  wifiName: string;
  /** null = no fix. */
  location: (Position & Place) | null;
  foundFrames: DiscoveredService[];
  /** The account that the sign-in answers with; null = the user cancels. */
  google: { email: string; name?: string; accessToken: string; serverAuthCode: string } | null;
  facebook: { accessToken: string } | null;
  /** What another application shares. */
  shared: SharedData;
  /** Signs people in to the local service's shop; a browser build holds no secret of its own. */
  shopSecret: string;
}

/** The named events of `GET /desk/events`, with the JSON of their data. */
export interface DeskEvents {
  /** Sent whole, at once and again after each change. */
  state: Partial<DeskState>;
  /** `opened`: the user tapped it; otherwise it arrives while the application is in use. */
  push: { title: string; body: string; data?: Record<string, unknown>; badge?: number; opened?: boolean };
  link: { url: string };
  page: { name: string; params?: object; closesOthers?: boolean };
  /** Dispatched as it is, for a screen that shows what the one before it has loaded. */
  action: Action;
  cards: ContentCardsUpdate;
  memoryWarning: Record<string, never>;
}

export type DeskChannel = 'analytics' | 'crashReports' | 'marketing' | 'notifications' | 'device';

/** The body of `POST /desk/log`. */
export interface DeskLogEntry {
  channel: DeskChannel;
  name: string;
  data?: unknown;
}
