/*
 * Checks the form rules through the validator, along with the helpers that complete an address and
 * tidy a name. The expected messages are the literal English texts, so rewording a translation
 * breaks these cases.
 */
import {
  type ConstrainedField,
  createConstrains,
  emailFormat,
  isValidEmail,
  nameFormat,
  validator,
} from './validators';

// The address pattern is built from this domain when the module loads, so the mock has to be in
// place by then.
jest.mock('@/platform/appConfig', () => ({ config: { frameMailDomain: 'frames.example' } }));

// The name of 27 letters plus ".com" has 31 characters and also looks like a URL; the length rule
// comes first, so its message is expected.
test.each<[ConstrainedField, string | undefined, string | undefined]>([
  ['firstName', undefined, 'First name is required.'],
  ['firstName', 'Ann/Bob', 'Your first name cannot contain symbols: &/:$%<>'],
  ['firstName', 'visit.shop', 'First name cannot contain a URL.'],
  ['firstName', `${'a'.repeat(27)}.com`, 'Your first name exceeded 30 characters.'],
  ['lastName', 'St. John', undefined],
  ['username', 'ann', 'Username should have at least 4 characters.'],
  ['username', 'ann lee', 'Username can only have letters, numbers and . - _ (period, dash, underscore).'],
  ['email', 'ann+photos@mail.example', undefined],
  ['email', 'ann@Frames.example', 'Email address is invalid.'],
  ['email', 'ann@home.frames.example', undefined],
  ['confirmNewEmail', 'Ann@mail.example', 'Email does not match'],
  ['recipientName', 'Großmutter_Zoé-2', undefined],
  ['recipientName', 'おばあちゃん', undefined],
  [
    'recipientName',
    'Grandma Rose',
    'The name can only have letters, numbers and - _ (dash, underscore), no spaces.',
  ],
  ['city', 'B', 'Event city must be at least 2 characters.'],
  ['relationship', undefined, undefined],
])('%s %j: %s', (field, value, message) => {
  // The fixed newEmail gives confirmNewEmail something to be compared with.
  const errors = validator({ newEmail: 'ann@mail.example', [field]: value }, createConstrains([field]));
  // Without a message the expectation is undefined, not an empty object.
  expect(errors).toEqual(message && { [field]: [message] });
});

it('gives as many messages for a field as the form asks for', () => {
  // "a b" breaks two rules, being under 4 characters and containing a blank.
  const errors = validator({ username: 'a b' }, createConstrains(['username']), 2);
  expect(errors?.username).toHaveLength(2);
});

test.each([
  ['ann', 'ann@frames.example', true],
  ['ann@home', 'ann@frames.example', true],
  [' ann@mail.example ', 'ann@mail.example', true],
  ['ann@mail@example', 'ann@frames.example', false],
  ['  ', '', false],
])('completes the address %j to %j', (typed, address, valid) => {
  expect(emailFormat(typed)).toBe(address);
  expect(isValidEmail(typed)).toBe(valid);
});

it('cleans up the blanks of a name', () => {
  expect(nameFormat('  Ann \n  Lee ')).toBe('Ann Lee');
});
