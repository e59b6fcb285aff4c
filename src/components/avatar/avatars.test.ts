/*
 * Checks how sharing data becomes a row of people, and how a long row is cut down to five circles.
 */
import { config } from '@/platform/appConfig';
import { shownAvatars } from './AvatarCount';
import { mapAvatarFromProps } from './mapAvatarFromProps';

/**
 * The user name equals the full name, so newAudience below can be keyed by the names seen here.
 */
const person = (fullName: string, url?: string) => ({ username: fullName, fullName, avatar: { url } });

test.each([
  ['Ana Maria Paz', 'Ana', 'Paz'],
  ['Katrin', 'Katrin', ''],
  ['Sam  Reed', 'Sam', 'Reed'],
  ['', '', ''],
])('the names of "%s"', (fullName, firstName, lastName) => {
  const [owner] = mapAvatarFromProps({ sharing: { owner: person(fullName) } });
  expect(owner).toMatchObject({ firstName, lastName });
});

test('people who share: owner, members with their new mark, invitations; drawn initials are no picture', () => {
  // Tom's picture address starts with this one, which marks it as drawn initials, so he ends up
  // without a source.
  jest.replaceProperty(config.urls, 'initialsAvatar', 'https://initials.test');
  const initials = 'https://initials.test?name=Tom';
  // No owner is given, yet the first place is still filled, by a person with empty names.
  const people = mapAvatarFromProps({
    sharing: {
      contributors: [person('Tom', initials), person('Yuki', 'https://photos.test/y')],
      invites: [person('Sam')],
    },
    newAudience: { Yuki: 1, Sam: 1 },
  });
  expect(people.map(one => [one.firstName, one.isAccepted, !!one.isNewAudience, one.source?.uri])).toEqual([
    ['', true, false, undefined],
    ['Tom', true, false, undefined],
    ['Yuki', true, true, 'https://photos.test/y'],
    ['Sam', false, false, undefined],
  ]);
});

test.each([
  [5, 5, undefined],
  [6, 5, '2'],
  [10, 5, '6'],
])('of %i people %i circles are drawn', (count, circles, hidden) => {
  // Only the last person is new. With 6 or 10 people that one is hidden, so the count circle has
  // to carry the mark.
  const avatars = Array.from({ length: count }, (_, index) => ({
    firstName: 'A',
    lastName: '',
    isNewAudience: index === count - 1,
  }));
  const shown = shownAvatars(avatars);
  expect(shown).toHaveLength(circles);
  expect(shown.find(one => one.isHiddenCount)?.lastName).toBe(hidden);
  expect(shown.at(-1)?.isNewAudience).toBe(true);
});
