export type AnalyticsParams = Record<string, string | number>;

/** The usage statistics service; application code goes through `@/platform/analytics`, which drops events while offline. */
export interface AnalyticsService {
  /** null clears the id. */
  setUserId(id: string | null): Promise<void>;
  logEvent(name: string, params?: AnalyticsParams): Promise<void>;
  logScreenView(screen: { class: string; name: string }): Promise<void>;
  setUserProperty(name: string, value: string): Promise<void>;
}
