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
 * Turns null into "missing" throughout a parsed response, so that defaults and optional fields cover both. Lists and
 * records are changed in place, and only where they have to be: a response may hold thousands of photos.
 */
export function dropNulls(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    const list = value.includes(null) ? withoutGaps(value) : value;
    list.forEach((entry, place) => {
      const kept = dropNulls(entry);
      if (kept !== entry) list[place] = kept;
    });
    return list;
  }
  for (const name of Object.keys(value)) {
    const field: unknown = Reflect.get(value, name);
    if (field === null) {
      if (!MEANINGFUL_NULLS.has(name)) Reflect.deleteProperty(value, name);
    } else if (typeof field === 'object') {
      const kept = dropNulls(field);
      if (kept !== field) Reflect.set(value, name, kept);
    }
  }
  return value;
}
