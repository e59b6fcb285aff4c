/*
 * Sends usage statistics through the Firebase SDK. The methods all pass through `send`, which
 * resolves without doing anything when `hasFirebase` says no; an error of the SDK rejects the
 * promise that the caller gets.
 */
import { hasFirebase } from '@/platform/hasFirebase';
import type { AnalyticsParams, AnalyticsService } from './types';

type Sdk = typeof import('@react-native-firebase/analytics');

async function send(work: (sdk: Sdk, analytics: ReturnType<Sdk['getAnalytics']>) => unknown): Promise<void> {
  if (!hasFirebase()) return;
  // Required here and not imported at the top, so that the module is not loaded where Firebase is
  // absent. Later calls get it from the module cache.
  const sdk: Sdk = require('@react-native-firebase/analytics');
  await work(sdk, sdk.getAnalytics());
}

const logEvent = (name: string, params?: AnalyticsParams) =>
  send((sdk, analytics) => sdk.logEvent(analytics, name, params));

export const analyticsService: AnalyticsService = {
  setUserId: id => send((sdk, analytics) => sdk.setUserId(analytics, id)),
  logEvent,
  logScreenView: screen => logEvent('screen_view', { screen_class: screen.class, screen_name: screen.name }),
  setUserProperty: (name, value) => send((sdk, analytics) => sdk.setUserProperty(analytics, name, value)),
};
