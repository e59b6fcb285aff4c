import i18n from '@/i18n/i18n';
import type { DialogButton } from '@/navigation/params/dialogButton';
import { dialogWidth } from './DialogBox';

/** Of an average letter in the largest type of an answer. */
const LETTER_WIDTH = 12.5;
const SPACE = 16;

/** Answers may wrap between words; a word that is longer than its answer's share would break apart. */
export function answersFitBeside(buttons: readonly DialogButton[]): boolean {
  const share = dialogWidth / buttons.length - SPACE;
  return buttons.every(({ tl, text = '' }) => {
    const words = (tl ? i18n.t(tl) : text).match(/\p{Script=Latin}+/gu) ?? [];
    return words.every(word => word.length * LETTER_WIDTH <= share);
  });
}
