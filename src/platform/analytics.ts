import { analyticsService } from '@/platform/analyticsService';
import type { AnalyticsParams } from '@/platform/analyticsService/types';
import { connectivity } from '@/platform/connectivity';
import { appData } from './appData';

let check: Promise<boolean> | undefined;

/** Calls that come while a check is under way share its response: the start alone logs dozens of facts. */
function isReachable(): Promise<boolean> {
  check ??= connectivity.isInternetReachable().finally(() => {
    check = undefined;
  });
  return check;
}

/** Runs the action and waits for it, but only when the internet can be reached at this moment. */
export async function networkCheck(action: () => unknown = () => undefined): Promise<void> {
  if (await isReachable()) await action();
}

// Callers never learn about a failure: statistics must not disturb what the user is doing.
const send = (action: () => Promise<void>) => void networkCheck(action).catch(() => undefined);

/** Usage statistics. Every call returns at once; what is logged offline is dropped. */
export const analytics = {
  setUserId: (id: string | number | null) =>
    send(() => analyticsService.setUserId(id === null ? null : String(id))),
  logEvent: (name: string, params?: AnalyticsParams) => send(() => analyticsService.logEvent(name, params)),
  logAction: (name: string) => send(() => analyticsService.logEvent(name)),
  logScreenView: (screen: string) =>
    send(() => analyticsService.logScreenView({ class: screen, name: screen })),
  firebaseProps(properties: Record<string, unknown>) {
    for (const [name, value] of Object.entries(properties)) {
      send(() => analyticsService.setUserProperty(name, String(value)));
    }
  },
};

/**
 * Clears the tracking flag for some seconds. Overlapping calls end with the first timer that fires.
 * @public
 */
export function offTrack(seconds = 0): void {
  appData.allowToTrack = false;
  setTimeout(() => {
    appData.allowToTrack = true;
  }, seconds * 1000);
}
