export interface TagPiece {
  numberKey: number;
  content: string;
}

const tag = /<(\d+)>([^<]+)<\/\d+>/g;

/** Splits a text at its numbered tags: "By <0>our terms</0>." has a plain, a tagged and a plain piece. */
export function splitTaggedText(text: string | undefined): (string | TagPiece)[] {
  if (!text) return [];
  const pieces: (string | TagPiece)[] = [];
  let end = 0;
  for (const match of text.matchAll(tag)) {
    if (match.index > end) pieces.push(text.slice(end, match.index));
    pieces.push({ numberKey: Number.parseInt(match[1] ?? '', 10), content: match[2] ?? '' });
    end = match.index + match[0].length;
  }
  if (end < text.length) pieces.push(text.slice(end));
  return pieces;
}
