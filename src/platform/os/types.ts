export interface OperatingSystem {
  /** Exactly one of the two is true; the browser takes the part of one of them. */
  isIOS: boolean;
  isAndroid: boolean;
  /** The name that the service and the version rules know. */
  platformName: 'ios' | 'android';
}
