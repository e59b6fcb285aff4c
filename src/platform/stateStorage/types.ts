/** Holds the saved state, one text a key. */
export interface StateStorage {
  /** undefined when nothing is stored. */
  read(): Promise<Record<string, string> | undefined>;
  /** Writes all changes or none; undefined removes a key. */
  write(changes: Record<string, string | undefined>): Promise<void>;
  clear(): Promise<void>;
}
