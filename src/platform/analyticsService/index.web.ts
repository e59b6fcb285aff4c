import type { AnalyticsService } from './types';

export const analyticsService = {} as AnalyticsService;
