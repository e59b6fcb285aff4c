import { requireRecord } from './failures';

type Kind<Value> = Value extends boolean
  ? 'boolean'
  : Value extends number
    ? 'number'
    : Value extends string
      ? 'string'
      : Value extends readonly unknown[]
        ? 'list'
        : Fields<Value>;

/** What each field of a record holds; every field is named, so that a new one is read, too. */
export type Fields<Result> = { [Name in keyof Result]-?: Kind<NonNullable<Result[Name]>> | 'any' };

const fits = (kind: string, value: unknown) =>
  kind === 'any' || (kind === 'list' ? Array.isArray(value) : typeof value === kind);

const asNumber = (value: unknown) =>
  typeof value === 'string' && value.trim() !== '' && Number.isFinite(Number(value)) ? Number(value) : value;

/**
 * The record of a response in which every named field is of its kind or missing; fields without a name stay as they
 * are. What is no record fails.
 */
export function readFields<Result extends object>(response: Result, fields: Fields<Result>): Result {
  const read = { ...requireRecord(response) } as Record<string, unknown>;
  for (const [name, kind] of Object.entries<unknown>(fields)) {
    const value = kind === 'number' ? asNumber(read[name]) : read[name];
    if (value === undefined) continue;
    if (typeof kind === 'string') read[name] = fits(kind, value) ? value : undefined;
    else read[name] = typeof value === 'object' ? readFields(value as object, kind as object) : undefined;
    if (read[name] === undefined) delete read[name];
  }
  return read as Result;
}
