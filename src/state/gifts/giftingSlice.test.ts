import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { Gift } from '@/core/records/giftRecords';
import { type GiftingState, gifting, initialState } from './giftingSlice';

const play = (...actions: Action[]) =>
  actions.reduce<GiftingState>((held, action) => gifting(held, action), initialState);
const gift = (id: number, date = ''): Gift => ({
  id,
  giftCode: `G${id}`,
  occasion: { name: 'Birthday', date },
});
const list = (...gifts: Gift[]): Action => ({ type: types.GET_GIFTS_SUCCESS, payload: { gifts } });

test('a refresh without news keeps every instance and what only this phone knows', () => {
  const held = play(list(gift(1), gift(2)), {
    type: types.SET_GIFT_REMINDER_DATE,
    payload: { giftId: 1, date: '2026-05-01' },
  });
  const same = gifting(held, list(gift(1), gift(2)));
  expect(same.gift).toBe(held.gift);
  expect(same.giftIds).toBe(held.giftIds);
  const changed = gifting(held, list(gift(1, '2026-06-01 00:00:00'), gift(2)));
  expect(changed.gift[1]?.reminderDate).toBeUndefined();
  expect(changed.gift[2]).toBe(held.gift[2]);
});

test('a created gift takes over the details of its set-up', () => {
  const described = play({
    type: types.SET_GIFT_DETAIL,
    payload: { recipientName: 'Ann', relationship: '' },
  });
  const payload = { giftId: 4, playlistId: 40, giftCode: 'X', setup: described.giftSetup };
  const state = gifting(described, { type: types.CREATE_GIFT_SUCCESS, payload });
  expect(state).toMatchObject({
    giftIds: [4],
    giftCount: 1,
    gift: { 4: { recipientName: 'Ann', giftCode: 'X' } },
    giftSteps: { 4: { detail: { recipientName: 'Ann' } } },
    giftSetup: {},
  });
  expect(state.gift[4]).not.toHaveProperty('relationship');
});

test.each([
  [{ occasionDate: '' }, { name: 'Birthday', date: '' }],
  [{ occasion: 'Wedding' }, { name: 'Wedding', date: '2026-06-01' }],
  [{ recipientName: 'Bob' }, { name: 'Birthday', date: '2026-06-01' }],
])('the change %p leaves the occasion %p', (changes, occasion) => {
  const state = play(list(gift(1, '2026-06-01')), {
    type: types.UPDATE_GIFT_SUCCESS,
    payload: { giftId: 1, changes },
  });
  expect(state.gift[1]?.occasion).toEqual(occasion);
});

test('a flag shows at once, but only on a gift that is known', () => {
  const flag = (giftId: number): Action => ({
    type: types.SET_GIFT_FLAGS,
    payload: { giftId, data: { isCompleted: false } },
  });
  const state = play(list({ ...gift(1), isCompleted: true }), flag(1), flag(2));
  expect(state.gift).toEqual({ 1: { ...gift(1), isCompleted: false } });
});

test('an invitation opened by its code lasts until it is answered', () => {
  const opened = play({
    type: types.GET_GIFT_INVITE_SUCCESS,
    payload: { giftInvite: { contributorCode: 'abc' } },
  });
  const respond = (contributorCode: string): Action => ({
    type: types.ACCEPT_GIFT_INVITE_SUCCESS,
    payload: { contributorCode },
  });
  expect(gifting(opened, respond('other'))).toBe(opened);
  expect(gifting(opened, respond('abc'))).toMatchObject({ tempGiftInviteIds: [], tempGiftInvite: {} });
});

test('the greeting of a gift goes through loading, text and deletion', () => {
  const payload = { giftId: 1, greetingId: 2 };
  const read = play(
    { type: types.GET_GIFT_GREETINGS, payload },
    { type: types.GET_GIFT_GREETINGS_SUCCESS, payload: { giftId: 1, greetings: [{ message: 'Hi' }] } },
  );
  expect(read.giftSteps[1]?.greetingMessage).toEqual({
    txtLabel: 'Hi',
    message: 'Hi',
    meta: { loading: false, error: '' },
  });
  const deleted: Action = {
    type: types.DELETE_GIFT_GREETINGS_SUCCESS,
    payload: { ...payload, greetings: undefined },
  };
  expect(gifting(read, deleted).giftSteps[1]?.greetingMessage).toEqual({});
});

test('a removed contributor leaves the others in the gift', () => {
  const giftContributors = [1, 2, 3].map(contributorId => ({ contributorId }));
  const state = play(
    { type: types.GET_GIFT_CONTRIBUTORS_SUCCESS, payload: { giftId: 4, giftContributors } },
    { type: types.REMOVE_GIFT_CONTRIBUTOR_SUCCESS, payload: { giftId: 4, contributorId: 2 } },
  );
  expect(state.giftContributors[4]).toEqual([{ contributorId: 1 }, { contributorId: 3 }]);
});
