/*
 * Turns loosely typed request values into texts, flags, lists and numbers; most fall back to an
 * empty value, while requiredText refuses the request with a 400.
 */
import type { Call } from './routes';
import { invalid } from './serviceError';

type Body = Record<string, unknown>;

/**
 * Numbers become text, 5 to "5"; booleans, lists and null become empty.
 */
export const textOf = (value: unknown) =>
  typeof value === 'string' ? value : typeof value === 'number' ? String(value) : '';

/** A text that the request must carry. */
export function requiredText(body: Body, field: string): string {
  const text = textOf(body[field]).trim();
  if (!text) throw invalid(`${field} is required`);
  return text;
}

export const isTrue = (value: unknown) => value === true || value === 'true' || value === '1' || value === 1;

export const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/**
 * Drops what is not a number: ["3", "x", 4] gives [3, 4].
 */
export const numbersOf = (value: unknown) => listOf(value).map(Number).filter(Number.isFinite);

/** `id[]=1&id[]=2`, `id=1&id=2` and `id=1,2` all name the same list. */
export function queryList({ query }: Call, name: string): string[] {
  // Values under the bracketed name are not split at commas. Empty entries are dropped, so
  // "id=1,,2" gives two.
  return [...query.getAll(`${name}[]`), ...query.getAll(name).flatMap(value => value.split(','))].filter(
    Boolean,
  );
}

export function queryNumber({ query }: Call, name: string): number | undefined {
  // Reads leading digits, "12px" as 12; an absent value gives undefined.
  const value = Number.parseInt(query.get(name) ?? '', 10);
  return Number.isFinite(value) ? value : undefined;
}

export const pathNumber = ({ params }: Call, name: string) => Number(params[name]);
