export interface FacebookLogin {
  /** Without being allowed to track, an iPhone would get an account that hands out no photos. */
  login(permissions: string[]): Promise<{ isCancelled: boolean; mayNotTrack?: boolean }>;
  currentAccessToken(): Promise<string | undefined>;
  logout(): void;
}
