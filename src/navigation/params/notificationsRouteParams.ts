/**
 * Types the notification screens' parameters; BrazeContent may lack either field.
 */
export interface NotificationsRouteParams {
  BrazeContent: { id?: string; url?: string } | undefined;
  DailyTips: undefined;
}
