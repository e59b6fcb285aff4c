/*
 * Checks how typed text is read as a user name, a frame address or an e-mail address, one table
 * row per case.
 */
import { searchCandidate } from './searchCandidate';

// Fixes the domain, so the expected addresses hold whatever the build is set to; Jest lifts this
// call above the import.
jest.mock('@/platform/buildConfig', () => ({
  buildValue: (name: string) => (name === 'FRAME_MAIL_DOMAIN' ? 'frames.example' : undefined),
}));

const badCharacter = { errorText: 'users.username-invalid2' };
const tooShort = { errorText: 'common.noResultsFound' };
const badAddress = { subText: 'playlists.invalidEmail', isEmail: true, isValid: false };
const username = { subText: 'playlists.inviteByUsername', isEmail: false, isValid: true };

test.each([
  ['ab cd', badCharacter],
  ['a+', badCharacter],
  ['<b>ann</b>', badCharacter],
  ['jürgen', badCharacter],
  ['abc', tooShort],
  ['A.b-', { ...username, name: 'A.b-', sendId: 'a.b-@frames.example' }],
  ['constructor', { ...username, sendId: 'constructor@frames.example' }],
  ['ann@', badAddress],
  ['ann@mail', badAddress],
  [
    'Ann@Mail.example',
    {
      subText: 'playlists.inviteByEmail',
      isValid: true,
      name: 'Ann@Mail.example',
      sendId: 'ann@mail.example',
    },
  ],
  ['an@na@frames.example', badCharacter],
  ['ab@frames.example', tooShort],
  ['Anna@FRAMES.example', { ...username, name: 'Anna', sendId: 'anna@frames.example' }],
])('the search for %s', (text, expected) => {
  expect(searchCandidate(text)).toMatchObject(expected);
});
