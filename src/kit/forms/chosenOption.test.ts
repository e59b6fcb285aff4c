import { type ChoiceRules, chosenOption } from './chosenOption';

const options = ['a', 'b', 'c'].map(value => ({ value, label: value }));

test.each<[string, ChoiceRules, string | undefined]>([
  ['the match', { value: 'b', defaultToIndex: 2 }, 'b'],
  ['the first one without a match', { value: 'x' }, 'a'],
  ['the one at the default place', { defaultToIndex: 2 }, 'c'],
  ['the first one before the default place', { defaultToFirst: true, defaultToIndex: 2 }, 'a'],
  ['nothing where that is allowed', { canHaveNoSelectedItems: true, defaultToIndex: 2 }, undefined],
  ['nothing where no place is the default', { defaultToIndex: Number.NaN }, undefined],
])('chosen is %s', (_, rules, value) => {
  expect(chosenOption(options, rules)?.value).toBe(value);
});
