export interface SplashScreen {
  /** Keeps the launch picture up until `hide`; call it before the first render. */
  keep(): void;
  hide(): void;
}
