/*
 * Checks when a playlist counts as full and that only this case is logged.
 */
import { analytics } from '@/platform/analytics';
import { guestsOverLimit } from './guestsOverLimit';

const log = jest.spyOn(analytics, 'logAction').mockReturnValue(undefined);

test('invitations fill a playlist like members do, and a full one is counted', () => {
  // Three members and two invitations make 5: below a limit of 6, but full at 5.
  const membership = { contributors: [{}, {}, {}], invites: [{}, {}] };
  expect(guestsOverLimit(membership, 6)).toBe(false);
  expect(guestsOverLimit(undefined, 1)).toBe(false);
  expect(log).not.toHaveBeenCalled();
  expect(guestsOverLimit(membership, 5)).toBe(true);
  expect(log.mock.calls).toEqual([['sp_invite_reached_limit']]);
});
