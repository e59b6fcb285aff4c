export interface FacebookLogin {
  login(permissions: string[]): Promise<{ isCancelled: boolean }>;
  currentAccessToken(): Promise<string | undefined>;
  logout(): void;
}
