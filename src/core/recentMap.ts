const all: Map<unknown, unknown>[] = [];

/** A map that keeps the entries that were written last, and none beyond a sign-out. */
export class RecentMap<Key, Value> extends Map<Key, Value> {
  private readonly limit: number;

  constructor(limit: number) {
    super();
    this.limit = limit;
    all.push(this);
  }

  override set(key: Key, value: Value) {
    this.delete(key);
    super.set(key, value);
    for (const oldest of this.keys()) {
      if (this.size <= this.limit) break;
      this.delete(oldest);
    }
    return this;
  }
}

export function forgetRecent() {
  for (const map of all) map.clear();
}
