export interface OperatingSystem {
  /** The look. Exactly one of the two is true; the browser takes the part of one of them. */
  isIOS: boolean;
  isAndroid: boolean;
  /** The name that the service and the version rules know. */
  platformName: 'ios' | 'android';
  /** What the application runs on. Exactly one of the three is true. */
  isBrowser: boolean;
  isRealIPhone: boolean;
  isRealAndroid: boolean;
}
