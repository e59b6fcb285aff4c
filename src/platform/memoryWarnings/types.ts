export interface MemoryWarnings {
  /** The result ends the subscription. */
  subscribe(listener: () => void): () => void;
}
