export const CODE_LENGTH = 8;
export const NO_BOX = -1;

export interface CodeEntry {
  /** One for each box; an empty box holds an empty text. */
  characters: readonly string[];
  focus: number;
}

export const emptyEntry: CodeEntry = { characters: Array.from({ length: CODE_LENGTH }, () => ''), focus: 0 };

const put = ({ characters }: CodeEntry, box: number, character: string) =>
  characters.map((held, index) => (index === box ? character : held));

/** The box takes the last usable character; the focus goes to the next box if it is empty, else to the first gap. */
export function typeInto(entry: CodeEntry, box: number, text: string): CodeEntry {
  const character = text
    .toUpperCase()
    .replace(/[^0-9A-Z]/g, '')
    .slice(-1);
  if (!character) return entry;
  const characters = put(entry, box, character);
  return { characters, focus: characters[box + 1] === '' ? box + 1 : characters.indexOf('') };
}

export const eraseIn = (entry: CodeEntry, box: number): CodeEntry => ({
  characters: put(entry, box, ''),
  focus: Math.max(0, box - 1),
});
