/*
 * Hands the statistics calls to `desk.log` under "analytics" in a browser. Screen views keep their
 * `class` and `name` fields here.
 */
import { desk } from '@/platform/desk';
import type { AnalyticsService } from './types';

export const analyticsService: AnalyticsService = {
  setUserId: id => desk.log('analytics', 'setUserId', { id }),
  logEvent: (name, params) => desk.log('analytics', name, params),
  logScreenView: screen => desk.log('analytics', 'screen_view', screen),
  setUserProperty: (name, value) => desk.log('analytics', 'setUserProperty', { name, value }),
};
