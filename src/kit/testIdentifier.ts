const word =
  /\d*(?:1st|2nd|3rd|(?![123])\dth)(?![\p{Ll}\d])|\p{Lu}+(?!\p{Ll})|\p{Lu}?[\p{Ll}\p{Lo}\p{Lm}\p{M}]+|\d+/gu;

const ligatures: Record<string, string> = { ß: 'ss', æ: 'ae', œ: 'oe', ø: 'o', ł: 'l', đ: 'd' };

function foldLatin(text: string): string {
  return text
    .normalize('NFD')
    .replace(/([A-Za-z])\p{M}+/gu, '$1')
    .normalize('NFC')
    .replace(/[ßæœøłđ]/g, letter => ligatures[letter] ?? letter);
}

/** Lower camel case: "ico_photo-broken" becomes "icoPhotoBroken". */
export function getFormattedName(text: string): string {
  const words = foldLatin(text.replace(/['\u2019]/g, '')).match(word) ?? [];
  return words
    .map(part => part.toLowerCase())
    .map((part, index) => (index === 0 ? part : part.charAt(0).toUpperCase() + part.slice(1)))
    .join('');
}

export interface TestIdentifier {
  testID: string;
}

/** Test tools find a view by this on every platform (on Android it is the resource id); its spoken name is for people. */
export function setTestID(id: unknown): TestIdentifier {
  return { testID: typeof id === 'string' ? id : '' };
}
