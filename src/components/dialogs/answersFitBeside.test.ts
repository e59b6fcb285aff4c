import i18n from '@/i18n/i18n';
import { answersFitBeside } from './answersFitBeside';

/** That of a phone 360 points wide. */
const DIALOG_WIDTH = 270;

it.each([
  ['Abbrechen', 1, true],
  ['Abbrechen', 1.3, false],
  ['Not now, thank you', 1.3, true],
  ['Allow Access to Photo Library', 1, false],
  ['キャンセル', 1, true],
  ['キャンセル', 1.3, false],
  ['ストレージへのアクセスを許可', 1, false],
  ['フォトライブラリへのアクセスを許可', 1, false],
])('"%s" at %d times its size beside "OK": %s', (text, scale, fits) => {
  expect(answersFitBeside(i18n.t, [{ text }, { text: 'OK' }], DIALOG_WIDTH, scale)).toBe(fits);
});
