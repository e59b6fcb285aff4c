/**
 * Text from outside (a scanned code, a typed name, a link) must not change which request is made: the
 * characters that would end a segment or a value are escaped, everything else stays byte for byte.
 */
export function escapeText(value: string | number): string {
  return String(value).replace(/[/?#%&\\\s]/g, encodeURIComponent);
}

/** "." and ".." cannot be escaped: URL parsers resolve them even when they are written "%2E". */
export const hasDotSegment = (path: string) => /\/(\.|%2e){1,2}(\/|$)/i.test(path.replace(/\?.*/s, ''));
