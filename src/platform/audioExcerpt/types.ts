export interface Excerpt {
  url: string;
  /** 0: from the beginning. */
  startMs: number;
  /** 0: to the end of the file. */
  endMs: number;
  onBuffering(isBuffering: boolean): void;
}

/** Plays once, in a player of its own, and returns what discards it. A file that fails stays silent. */
export type PlayExcerpt = (excerpt: Excerpt) => () => void;
