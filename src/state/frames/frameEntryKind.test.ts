/*
 * Checks which fields decide the kind of a list entry, and that stored gifts stay out of the
 * list's state while the account has no gifting.
 */
import { RESET_REQUEST_STATE } from '@/core/actionTypes';
import { reducer } from '../reducer';
import { FrameEntryKind, frameEntryKindOf } from './frameEntryKind';
import { selectFrameListState } from './frameSelectors';

const ME = 7;
const gift = { giftCode: 'ABC', sender: { userProfileId: ME } };

// The first two rows differ only in `acceptedDate`: null makes an invite, a missing field a gift.
// An empty `giftCode` makes no gift.
test.each([
  ['giftInvite', { ...gift, acceptedDate: null, declinedDate: null }],
  ['gift', { ...gift, declinedDate: null }],
  ['contributedGift', { ...gift, sender: { userProfileId: 8 } }],
  ['frameInvite', { memberId: 3, ownerUsername: 'ann' }],
  ['unsharedFrame', { ownerUsername: 'ann' }],
  ['frame', { id: 1, giftCode: '' }],
  ['frame', undefined],
] as const)('%s: %j', (kind, entry) => {
  expect(frameEntryKindOf(entry, ME)).toBe(FrameEntryKind[kind]);
});

test.each([
  ['loading', { frameCount: 2, frameInviteCount: 0 }],
  ['filled', { frameCount: 0, frameInviteCount: 0, unsharedFrameCount: 1 }],
  ['empty', { frameCount: 0, frameInviteCount: 0, unsharedFrameCount: 0 }],
])('without gifting, stored gifts do not count: the list is %s with %j', (listState, counts) => {
  // `blank` has no `unsharedFrameCount` yet, which keeps the first row at loading despite its 2
  // frames.
  const blank = reducer(undefined, { type: RESET_REQUEST_STATE });
  const state = {
    ...blank,
    frames: { ...blank.frames, ...counts },
    gifting: { ...blank.gifting, giftCount: 1 },
  };
  expect(selectFrameListState(state)).toBe(listState);
});
