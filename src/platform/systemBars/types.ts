export interface SystemBars {
  /** `light`: light symbols for a dark ground. The colours count on Android only. */
  changeBarColors(light: boolean, statusBarColor: string, navigationBarColor: string): void;
}
