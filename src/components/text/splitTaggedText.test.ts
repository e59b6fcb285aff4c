/*
 * Checks how a text is cut into plain strings and numbered pieces, written here as pairs.
 */
import { splitTaggedText } from './splitTaggedText';

// Only the opening number counts, and a tag with empty content stays plain text.
test.each([
  [
    'I agree to <0>the terms</0> and <1>the rules</1>.',
    ['I agree to ', [0, 'the terms'], ' and ', [1, 'the rules'], '.'],
  ],
  ['<12>All</12>', [[12, 'All']]],
  [
    '<0>one</1><1>two</1>',
    [
      [0, 'one'],
      [1, 'two'],
    ],
  ],
  ['no tags', ['no tags']],
  ['<0></0> and <0>a<b</0>', ['<0></0> and <0>a<b</0>']],
  ['', []],
])('%s', (text, expected) => {
  const pieces = splitTaggedText(text).map(piece =>
    typeof piece === 'string' ? piece : [piece.numberKey, piece.content],
  );
  expect(pieces).toEqual(expected);
});
