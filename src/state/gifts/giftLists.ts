import type { Gift, GiftInvitation, GiftOccasion } from '@/core/records/giftRecords';
import { foldFetchedList } from '../foldFetchedList';
import { withChange } from '../keepUnchanged';
import type { GiftingState } from './giftingState';

export const occasionOf = (gift: Gift | undefined): GiftOccasion =>
  typeof gift?.occasion === 'object' ? gift.occasion : {};

/** What a change of a gift shows in; a gift that differs only elsewhere keeps its held record. */
const comparedValues = (gift: Gift) => {
  const { name, timezone, date } = occasionOf(gift);
  const { relationship, recipient, isCompleted, isSkippedContributors } = gift;
  return [
    relationship,
    name,
    timezone,
    date,
    recipient?.fullName,
    recipient?.email,
    isCompleted,
    isSkippedContributors,
  ];
};

function isSameGift(held: Gift, fetched: Gift) {
  const values = comparedValues(fetched);
  return comparedValues(held).every((value, index) => value === values[index]);
}

export function processGifts(state: GiftingState, gifts: Gift[] | undefined): GiftingState {
  const held = { ids: state.giftIds, byId: state.gift };
  const { ids, byId } = foldFetchedList(held, gifts, gift => gift.id as number, isSameGift);
  return withChange(state, { giftIds: ids, gift: byId, giftCount: ids.length });
}

export function processGiftInvites(state: GiftingState, invites: GiftInvitation[] | undefined): GiftingState {
  const { ids, byId } = foldFetchedList(
    { ids: state.giftInviteIds, byId: state.giftInvite },
    invites,
    ({ contributorCode }) => contributorCode,
    (one, other) => one.lastUpdatedDate === other.lastUpdatedDate,
  );
  return withChange(state, { giftInviteIds: ids, giftInvite: byId, giftInviteCount: ids.length });
}
