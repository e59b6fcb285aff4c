import { renderHook } from '@testing-library/react-native';
import { RESET_REQUEST_STATE } from '@/core/actionTypes';
import type { Gift, GiftSteps } from '@/core/records/giftRecords';
import { reducer } from '../reducer';
import type { RootState } from '../rootState';
import {
  isGiftInvite,
  useCreateSelectGiftSharableFriends,
  useCreateSelectGiftStepCounter,
} from './giftSelectors';

const blank = reducer(undefined, { type: RESET_REQUEST_STATE });
const ME = 7;

const stateWith = (gifting: Partial<RootState['gifting']>): RootState => ({
  ...blank,
  user: { ...blank.user, userProfileId: ME },
  gifting: { ...blank.gifting, ...gifting },
});

const own: Gift = { id: 1, sender: { userProfileId: ME } };
const greeted: GiftSteps = { greetingMessage: { txtLabel: 'Hi' } };
const filled: GiftSteps = { ...greeted, contentAssets: [] };

test.each<[string, Gift, GiftSteps, number, object]>([
  ['nothing done', own, {}, 0, { count: 1, total: 4, isReady: false }],
  [
    'all but skipped contributors',
    { ...own, isSkippedContributors: true },
    filled,
    0,
    { count: 3, isReady: true, isComplete: false },
  ],
  ['everything done', own, filled, 1, { count: 4, isReady: true, isComplete: true }],
  ['a contributor with a greeting', { id: 1 }, greeted, 1, { count: 1, total: 2, isReady: false }],
])('the checklist with %s', async (_name, gift, steps, contributors, expected) => {
  const state = stateWith({
    gift: { 1: gift },
    giftSteps: { 1: steps },
    giftContributors: { 1: Array.from({ length: contributors }, () => ({ contributorId: 1 })) },
  });
  const { result } = renderHook(() => useCreateSelectGiftStepCounter(1));
  expect(result.current(state)).toMatchObject(expected);
});

test('accepted friends can be invited unless they take part already or get the gift', () => {
  const state: RootState = {
    ...stateWith({
      gift: { 1: { id: 1, recipient: { username: 'cat' } } },
      giftContributor: { 1: { bob: { contributorId: 1 } } },
    }),
    friends: {
      ...blank.friends,
      friends: ['ann', 'bob', 'cat', 'dan'].map(username => ({
        username,
        status: username === 'dan' ? 'pending' : 'success',
      })),
    },
  };
  const { result } = renderHook(() => useCreateSelectGiftSharableFriends(1));
  expect(result.current(state).sharableFriends.map(({ username }) => username)).toEqual(['ann']);
});

test.each([
  [{ acceptedDate: null, declinedDate: null }, true],
  [{ acceptedDate: '2026-01-01', declinedDate: null }, true],
  [{ acceptedDate: '', declinedDate: null }, false],
  [{}, false],
])('%p as an invitation: %p', (record, expected) => {
  expect(isGiftInvite(record)).toBe(expected);
});
