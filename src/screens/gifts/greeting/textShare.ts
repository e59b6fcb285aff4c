/** The share of a card's height that its picture takes, against the `textShare` of its message. */
export const MEDIA_SHARE = 0.75;

export function textShare(text: string): number {
  const rows = text.length > 81 ? 3 : Math.min(text.split('\n').length, text.length / 40);
  return Math.max(1, rows) * 0.25 + 0.03;
}
