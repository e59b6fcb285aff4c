export interface Updates {
  /** Looks for a new version now and at each return to the foreground; the result ends it. */
  watch(): () => void;
}
