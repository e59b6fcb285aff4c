/** A map under revision: it stays the held instance until an entry is written. */
export class Revision<Value> {
  private readonly held: Record<number, Value>;
  map: Record<number, Value>;

  constructor(held: Record<number, Value>, isRenewed = false) {
    this.held = held;
    this.map = isRenewed ? { ...held } : held;
  }

  set(id: number, value: Value) {
    if (this.map === this.held) this.map = { ...this.held };
    this.map[id] = value;
  }
}

export const hasSameOrder = (held: number[] | undefined, fetched: number[]) =>
  held !== undefined && held.length === fetched.length && held.every((id, index) => id === fetched[index]);

export function without<Value>(map: Record<number, Value>, ...ids: (number | undefined)[]) {
  const rest = { ...map };
  for (const id of ids) if (id !== undefined) delete rest[id];
  return rest;
}
