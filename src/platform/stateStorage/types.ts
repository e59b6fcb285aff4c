/** Holds the saved state, one text a key. */
export interface StateStorage {
  /** Begins to open the storage, which takes a while, ahead of its first use. */
  open(): void;
  /** The texts of all keys that sort before `limit`. */
  readUntil(limit: string): Promise<Record<string, string>>;
  /** The keys from `limit` on. */
  keysFrom(limit: string): Promise<string[]>;
  /** The texts under these keys; keys that are not stored are left out. */
  read(keys: string[]): Promise<Record<string, string>>;
  /** Writes all changes or none; undefined removes a key. */
  write(changes: Record<string, string | undefined>): Promise<void>;
  clear(): Promise<void>;
}
