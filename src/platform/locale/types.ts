export interface DeviceLocale {
  /** The languages that the owner of the device prefers, best first, as tags such as "de-AT". */
  preferredLanguages: () => string[];
  /** The language and the region that the device is set to; either may be unknown. */
  deviceRegion: () => { language?: string; country?: string };
}
