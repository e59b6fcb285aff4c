/** Groups of four characters, as printed on the frame. */
export function formatSerialDisplay(serial?: string): string {
  // Ten characters give groups of 4, 4 and 2. An empty text has no match, so null falls through to
  // the empty text, as a missing serial does.
  return serial?.match(/.{1,4}/gs)?.join(' ') ?? '';
}

function firstCharToUpper(text: unknown): string {
  return typeof text === 'string' ? text.charAt(0).toUpperCase() + text.slice(1) : '';
}

function firstCharAfterSeparatorsToUpper(text: unknown, separators: string[]): string {
  if (typeof text !== 'string' || !Array.isArray(separators)) return '';
  // Each separator gets a pass over the result of the one before: "new york-new" becomes "New
  // York-new" at the spaces, then "New York-New" at the hyphens. Joining with the same separator
  // keeps repeated ones.
  return separators.reduce(
    (result, separator) => result.split(separator).map(firstCharToUpper).join(separator),
    text,
  );
}

/** Upper-cases first letters only, so that names like "McDonald" keep their own. */
export function toTitleCase(text: unknown): string {
  return firstCharAfterSeparatorsToUpper(text, [' ', '-']);
}

/**
 * Keeps every key, but a value that is no text becomes an empty text, so a number such as 3 is
 * lost.
 */
export function getTrimmedValues<Values extends object>(values: Values): { [Key in keyof Values]: string } {
  const trimmed = Object.entries(values).map(([key, value]) => [
    key,
    typeof value === 'string' ? value.trim() : '',
  ]);
  return Object.fromEntries(trimmed);
}

/** @public */
export function trimValue<Text extends string | null | undefined>(text: Text): Text {
  // An empty text, null and undefined come back as they are.
  return (text ? text.trim() : text) as Text;
}

/** @public */
export function isJsonString(text: string): boolean {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}
