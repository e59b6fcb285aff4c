const EVERY_OTHER = 0.57;

/** Bold letters of the phones' own faces, in font sizes. */
const widths: [letters: RegExp, width: number][] = [
  // Marks that stand on the letter before them, and what joins emojis.
  [/[\u0300-\u036f\ufe0f]|\u200d/, 0],
  [/[ijl.,:;'’!|I]/, 0.29],
  [/[ frt()[\]"*/\\-]/, 0.36],
  [/[mMW@%]/, 0.88],
  [/[wOQG]/, 0.74],
  [/[A-Z\u00c0-\u00de&]/, 0.66],
  [/[\u2e80-\u{10ffff}]/u, 1],
];

/** About how wide a line is, in font sizes: no platform tells it before the line is drawn. */
export const lineWidth = (text: string): number =>
  Array.from(text).reduce(
    (sum, letter) => sum + (widths.find(([letters]) => letters.test(letter))?.[1] ?? EVERY_OTHER),
    0,
  );
