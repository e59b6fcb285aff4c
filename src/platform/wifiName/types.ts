export interface WifiName {
  /** The name of the Wi-Fi network; "" without one or without the location permission. */
  current(): Promise<string>;
}
