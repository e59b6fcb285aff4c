import { deepEqual } from 'fast-equals';

/** A field that is missing matches nothing, not even an absent value. */
export function isMatchObjectWithKey(record: object = {}, key = '', value?: unknown): boolean {
  return Object.hasOwn(record, key) && deepEqual(record[key as keyof typeof record], value);
}
