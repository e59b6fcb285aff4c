import type { Translate } from '@/i18n/i18n';
import { textScale } from '@/kit/text/textScale';
import type { DialogButton } from '@/navigation/params/dialogButton';

/** Of an average letter in the largest type of an answer. */
const LETTER_WIDTH = 12.5;
const KANA_WIDTH = 22;
const SPACE = 16;

const longest = (label: string, word: RegExp) =>
  Math.max(0, ...(label.match(word) ?? []).map(({ length }) => length));

const isWide = (letter: string) => /[\u3000-\u9fff\uff00-\uff60]/.test(letter);

const widthOf = (label: string) =>
  [...label].reduce((width, letter) => width + (isWide(letter) ? KANA_WIDTH : LETTER_WIDTH), 0);

/** Japanese may wrap almost anywhere, but not inside a loanword, which is a run of katakana. */
const widestWord = (label: string) =>
  Math.max(longest(label, /\p{Script=Latin}+/gu) * LETTER_WIDTH, longest(label, /[ァ-ヺー]+/g) * KANA_WIDTH);

const MOST_LINES = 2;

/** Answers may wrap once, between words; a word that is longer than its answer's share would break apart. */
export function answersFitBeside(
  t: Translate,
  buttons: readonly DialogButton[],
  dialogWidth: number,
  scale = textScale,
): boolean {
  const share = dialogWidth / buttons.length - SPACE;
  return buttons.every(({ tl, text = '' }) => {
    const label = tl ? t(tl) : text;
    return widestWord(label) * scale <= share && widthOf(label) <= MOST_LINES * share;
  });
}
