/**
 * Text from outside (a scanned code, a typed name, a link) must not change which request is made: the
 * characters that would end a segment or a value are escaped, everything else stays byte for byte.
 */
export function escapeText(value: string | number): string {
  const text = String(value);
  if (text === '.' || text === '..') return text.replaceAll('.', '%2E');
  return text.replace(/[/?#%&\\\s]/g, encodeURIComponent);
}
