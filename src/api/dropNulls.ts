/** Null says something of its own here: not shared, not answered yet, no end. */
const MEANINGFUL_NULLS = new Set([
  'sharing',
  'acceptedDate',
  'declinedDate',
  'expire',
  'showDate',
  'hideDate',
]);

/** Lists of texts run side by side, one place an item, so their gaps stay. */
const withoutGaps = (list: unknown[]) =>
  list.some(entry => typeof entry === 'string')
    ? list.map(entry => entry ?? '')
    : list.filter(entry => entry !== null);

/**
 * Turns null into "missing" throughout a parsed response, so that defaults and optional fields cover both. Records
 * are changed in place: a response may hold thousands of photos.
 */
export function dropNulls(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return withoutGaps(value).map(dropNulls);
  for (const [name, field] of Object.entries(value)) {
    if (field !== null) Reflect.set(value, name, dropNulls(field));
    else if (!MEANINGFUL_NULLS.has(name)) Reflect.deleteProperty(value, name);
  }
  return value;
}
