import type { AnalyticsService } from './types';

let sdk: AnalyticsService | undefined;

/**
 * The SDK needs project files that only its owner may hold, so this code builds without it. A build that
 * has them calls this once before the application starts; until then nothing is recorded.
 */
export function plugAnalyticsService(service: AnalyticsService): void {
  sdk = service;
}

export const analyticsService: AnalyticsService = {
  setUserId: async id => sdk?.setUserId(id),
  logEvent: async (name, params) => sdk?.logEvent(name, params),
  logScreenView: async screen => sdk?.logScreenView(screen),
  setUserProperty: async (name, value) => sdk?.setUserProperty(name, value),
};
