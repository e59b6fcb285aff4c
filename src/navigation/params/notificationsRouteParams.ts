export interface NotificationsRouteParams {
  BrazeContent: { id?: unknown; url?: string } | undefined;
  DailyTips: undefined;
}
