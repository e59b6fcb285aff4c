/** Reads the escapes of a text from outside; one that is written wrongly stays as it came. */
export function decodeText(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
