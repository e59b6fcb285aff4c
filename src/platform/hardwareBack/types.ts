export interface HardwareBack {
  /**
   * The newest subscriber is asked first; true consumes the press. The result ends the subscription.
   */
  subscribe(listener: () => boolean): () => void;
}
