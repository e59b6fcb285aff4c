interface Truncation {
  line: { text: string };
  /** The tail. */
  truncateText: string;
  /** Room for so many more characters on the line. */
  allowance?: number;
}

/** Cuts a line so that the tail, and what follows it, still fits. */
export function getTruncatedText({ line, truncateText, allowance = 0 }: Truncation): string {
  const characters = [...line.text];
  const room = allowance + truncateText.length;
  const { length } = characters;
  const kept = length > room ? Math.max(length - room, room) : length - Number(line.text.endsWith('\n'));
  return characters.slice(0, kept).join('') + truncateText;
}
