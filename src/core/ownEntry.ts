/** The entry of a table under a name from outside; "__proto__" and "constructor" name none. */
export const ownEntry = <Value>(table: Readonly<Record<string, Value>>, name: unknown): Value | undefined =>
  typeof name === 'string' && Object.hasOwn(table, name) ? table[name] : undefined;
