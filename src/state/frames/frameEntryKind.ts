/*
 * Sorts a record of the frames list into one of six kinds by the fields it carries, with the
 * user's profile id separating own gifts from those of others.
 */
import type { FramesListEntry } from '@/core/records/framesListEntry';
import { selectUserProfileId } from '../account/accountSelectors';
import { getGiftSenderProfileId, isGift, isGiftInvite } from '../gifts/giftSelectors';
import type { RootState } from '../rootState';
import { selectCurrentFrame } from './frameSelectors';

export const FrameEntryKind = {
  frameInvite: 1,
  unsharedFrame: 2,
  gift: 3,
  giftInvite: 4,
  contributedGift: 5,
  frame: 6,
} as const;
/**
 * The union of the numbers above, so a kind added there belongs to the type as well.
 */
export type FrameEntryKind = (typeof FrameEntryKind)[keyof typeof FrameEntryKind];

/** The records name no kind; their fields tell. An entry that is missing counts as a frame that still loads. */
export function frameEntryKindOf(
  entry: FramesListEntry | undefined,
  profileId: number | undefined,
): FrameEntryKind {
  if (isGiftInvite(entry)) return FrameEntryKind.giftInvite;
  if (isGift(entry)) {
    return getGiftSenderProfileId(entry) === profileId ? FrameEntryKind.gift : FrameEntryKind.contributedGift;
  }
  // Has to come before the owner's name: an invitation can carry both fields, and would otherwise
  // count as an unshared frame.
  if (entry?.memberId) return FrameEntryKind.frameInvite;
  return entry?.ownerUsername ? FrameEntryKind.unsharedFrame : FrameEntryKind.frame;
}

export const selectCurrentFrameKind = (state: RootState) =>
  frameEntryKindOf(selectCurrentFrame(state), selectUserProfileId(state));
