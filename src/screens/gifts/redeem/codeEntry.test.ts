import { type CodeEntry, eraseIn, typeInto } from './codeEntry';

const entryOf = (boxes: string): CodeEntry => ({
  characters: [...boxes].map(box => box.replace('_', '')),
  focus: 0,
});
const shown = ({ characters, focus }: CodeEntry) => [characters.map(box => box || '_').join(''), focus];

test.each([
  ['moves on to an empty neighbour', '________', 0, 'a', ['A_______', 1]],
  ['ignores what no code holds', '________', 0, '-', ['________', 0]],
  ['keeps the last usable character of a paste', '________', 0, 'ab12-', ['2_______', 1]],
  ['goes from the last box to the first gap', 'AB_DE_G_', 7, 'h', ['AB_DE_GH', 2]],
  ['passes over a filled neighbour', 'A_CDEF_H', 3, 'x', ['A_CXEF_H', 1]],
  ['ends when all are filled', 'ABC_EFGH', 3, '4', ['ABC4EFGH', -1]],
])('typing %s', (_case, boxes, box, text, expected) => {
  expect(shown(typeInto(entryOf(boxes), box, text))).toEqual(expected);
});

test('backspace leaves the neighbour filled and stops at the first box', () => {
  expect(shown(eraseIn(entryOf('ABCD____'), 4))).toEqual(['ABCD____', 3]);
  expect(shown(eraseIn(entryOf('ABCD____'), 0))).toEqual(['_BCD____', 0]);
});
