/*
 * Checks how long texts are folded and how the likers are put into words, using the real
 * translations. The expected lengths therefore depend on the wording: a changed "show more" shifts
 * them.
 */
import i18n from '@/i18n/i18n';
import { selectPhotoLikedBy } from '@/state/viewer/contentViewerSelectors';
import { foldDetails, likeTextOf } from './detailTexts';

const measured = (...lines: string[]) => ({ text: lines.join(''), lines });
const x = (count: number) => 'x'.repeat(count);
const none = measured();

// "show more" has 9 characters, so the allowance is 3 + 14 = 17, and the tail of 5 makes it 22.
// From 50 characters 28 remain; from 26 it would be 4, but at least 22 are kept.
test.each([
  [x(26), x(22)],
  [x(50), x(28)],
  ['short\n', 'short'],
  ['🌞'.repeat(27), '🌞'.repeat(22)],
])('a long caption keeps of its second line %j what leaves room for "show more"', (second, kept) => {
  expect(foldDetails(i18n.t, measured('first ', second, 'third'), none, false)).toEqual({
    caption: `first ${kept}...  `,
    likers: '',
    toggle: { text: 'show more', after: 'caption' },
  });
});

test('two lines need no toggle', () => {
  expect(foldDetails(i18n.t, measured('one ', 'two'), measured('Ann'), false)).toEqual({
    caption: 'one two',
    likers: 'Ann',
  });
});

test('when both are long, the one toggle follows the names', () => {
  const long = measured('first ', x(60), 'third');
  expect(foldDetails(i18n.t, long, long, false)).toEqual({
    caption: `first ${x(54)}...`,
    likers: `first ${x(32)}...  `,
    toggle: { text: 'show more', after: 'likers' },
  });
  expect(foldDetails(i18n.t, long, long, true)).toEqual({
    caption: long.text,
    likers: `${long.text}   `,
    toggle: { text: 'show less', after: 'likers' },
  });
});

const ME = 1;
const names = { 2: { name: 'Ann' }, 3: { name: 'Bob' } };

// "Me" comes first wherever the own id stands, the others keep their order, and an id without a
// name reads as dashes.
test.each([
  [[], ''],
  [[ME], 'Me'],
  [[2, ME, 3], 'Me, Ann, Bob'],
  [[3, 2, ME], 'Me, Bob, Ann'],
  [[2, 9], 'Ann,  - - - - - '],
])('the likes of %j read "%s"', (likedBy, expected) => {
  const summary = selectPhotoLikedBy(ME, names, likedBy);
  expect(likeTextOf(i18n.t, summary.isLikedByMe, summary)).toBe(expected);
});
