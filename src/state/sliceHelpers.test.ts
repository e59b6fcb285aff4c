import {
  mapMemberContributors,
  mapMemberInvites,
  mapSharableFriends,
  updateItemInArray,
} from './sliceHelpers';

test('an update replaces the first match only and keeps the list when nothing matches', () => {
  const list = [{ id: 5 }, { id: 7, n: 1 }, { id: 7, n: 2 }];
  const updated = updateItemInArray(list, 'id', 7, item => ({ ...item, n: 9 }));
  expect(updated).toEqual([{ id: 5 }, { id: 7, n: 9 }, { id: 7, n: 2 }]);
  expect(updated[0]).toBe(list[0]);
  expect(updateItemInArray(list, 'id', 8, item => ({ ...item }))).toBe(list);
});

test('people are listed by their preferred identifier and found by either', () => {
  const both = { username: 'ann', email: 'ann@example.com' };
  const people = [both, { username: '', email: '' }, { email: 'bob@example.com' }];
  expect(mapMemberContributors(people).contributors).toEqual(['ann', 'bob@example.com']);
  const { invites, inviteById } = mapMemberInvites(people);
  expect(invites).toEqual(['ann@example.com', 'bob@example.com']);
  expect(inviteById.ann).toBe(both);
  expect(inviteById['ann@example.com']).toBe(both);
  const friend = { username: 'ann', contactEmail: 'ann@example.com' };
  expect(mapSharableFriends([friend]).sharableFriends).toEqual(['ann@example.com']);
  expect(mapSharableFriends([{ ...friend, hasOwnAccount: true }]).sharableFriends).toEqual(['ann']);
  expect(mapSharableFriends(undefined)).toEqual({ sharableFriends: [], sharableFriendsById: {} });
});
