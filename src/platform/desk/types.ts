import type { Place, Position } from '../location/types';
import type { ContentCard } from '../marketing/types';
import type { DiscoveredService } from '../mdnsBrowser/types';
import type { PermissionCode, PermissionStatus } from '../permissions/types';
import type { PushPayload } from '../push/types';
import type { SharedData } from '../shareExtensionHost/types';

/** What the desk of the local service decides in the place of a phone. */
export interface DeskState {
  offline: boolean;
  /** Whatever is not named here is granted. */
  permissions: Partial<Record<PermissionCode | 'notifications', PermissionStatus>>;
  /** "" = not in a Wi-Fi network. */
  wifiName: string;
  /** null = no fix. */
  location: (Position & Place) | null;
  foundFrames: DiscoveredService[];
  /** The account that the sign-in answers with; null = the user cancels. */
  google: { email: string; name?: string; accessToken: string; serverAuthCode: string } | null;
  facebook: { accessToken: string } | null;
  /** What another application shares when the share extension opens. */
  shared: SharedData;
}

/** One message of `GET /desk/events`, as JSON in the event's data. */
export type DeskEvent =
  /** The first message holds everything that differs from the defaults, later ones what has changed. */
  | { type: 'state'; state: Partial<DeskState> }
  /** `foreground` and `userInteraction` in the payload tell whether it was shown or opened. */
  | { type: 'push'; payload: PushPayload }
  | { type: 'link'; url: string }
  | { type: 'cards'; cards: ContentCard[] }
  | { type: 'memoryWarning' };

export type DeskChannel = 'analytics' | 'crashReports' | 'marketing' | 'notifications' | 'device';

/** The body of `POST /desk/log`. */
export interface DeskLogEntry {
  channel: DeskChannel;
  name: string;
  data?: unknown;
}
