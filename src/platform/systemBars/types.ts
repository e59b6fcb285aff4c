export interface SystemBars {
  /** `light`: light symbols for a dark ground. Systems that draw the bars over the application ignore the colours. */
  changeBarColors(light: boolean, statusBarColor?: string, navigationBarColor?: string): void;
}
