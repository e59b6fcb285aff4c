export interface Connectivity {
  /** The network state as the device knows it; sends nothing. */
  isConnected(): Promise<boolean>;
  /** One HEAD request to the build's reachability URL, ten seconds at most. */
  isInternetReachable(): Promise<boolean>;
  /** One HEAD request to any URL; false when it fails or takes longer than the given milliseconds. */
  ping(url: string, timeout: number): Promise<boolean>;
  /** Reports every change of `isConnected`; the result ends the subscription. */
  subscribe(listener: (isConnected: boolean) => void): () => void;
}
