export interface SplashScreen {
  /** Keeps the launch picture up until `hide`; call it before the first render. */
  keep(): void;
  hide(): void;
  /** Milliseconds since the start, which is when the picture came. */
  shownFor(): number;
}
