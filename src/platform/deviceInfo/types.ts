export interface DeviceInfo {
  appVersion: string;
  buildNumber: string;
  model: string;
  /** Android: the API level ("34"); iOS: the system version ("17.5"). */
  platformVersion: string;
  /** The integer part of `platformVersion`. */
  platformLevel: number;
  isTablet: boolean;
  /** Stays the same for as long as the application is installed. */
  uniqueId(): Promise<string>;
  /** The name that the owner gave to the device. */
  deviceName(): Promise<string>;
  fontScale(): Promise<number>;
  /** Free bytes for new files; NaN when the device does not tell. */
  freeDiskSpace(): Promise<number>;
  /** For example "Europe/Berlin". */
  timeZoneName(): string;
  /** Language and region of the device, for example "de_DE". */
  localeId(): string;
}
