import { useMemo } from 'react';
import { createSelector } from 'reselect';
import { FRIEND_STATE_SUCCESS } from '@/core/commonConstants';
import { fullNameOf } from '@/core/fullNameOf';
import type { Friend } from '@/core/records/friendRecords';
import type { Gift, GiftInvitation, GiftSteps } from '@/core/records/giftRecords';
import { selectUserProfileId } from '../account/accountSelectors';
import type { RootState } from '../rootState';

export const selectGift = (state: RootState) => state.gifting.gift;
export const selectGiftIds = (state: RootState) => state.gifting.giftIds;
export const selectGiftCount = (state: RootState) => state.gifting.giftCount;
export const selectGiftInvite = (state: RootState) => state.gifting.giftInvite;
export const selectGiftInviteIds = (state: RootState) => state.gifting.giftInviteIds;
export const selectGiftInviteCount = (state: RootState) => state.gifting.giftInviteCount;
export const selectTempGiftInvite = (state: RootState) => state.gifting.tempGiftInvite;
export const selectTempGiftInviteIds = (state: RootState) => state.gifting.tempGiftInviteIds;
export const selectGiftSetup = (state: RootState) => state.gifting.giftSetup;
export const selectGiftSteps = (state: RootState) => state.gifting.giftSteps;
export const selectGiftContributors = (state: RootState) => state.gifting.giftContributors;
export const selectGiftContributor = (state: RootState) => state.gifting.giftContributor;
export const selectGiftPlaylistId = (state: RootState) => state.gifting.giftPlaylistId;
export const selectFrameGift = (state: RootState) => state.gifting.frameGift;
export const selectFrameGreetings = (state: RootState) => state.gifting.frameGreetings;
export const selectFramesNoGiftSupport = (state: RootState) => state.gifting.framesNoGiftSupport;

const NO_STEP = {};
export const selectGiftStepWithKey = (state: RootState, giftId: number, stepKey: string) =>
  selectGiftSteps(state)[giftId]?.[stepKey] || NO_STEP;

/** A gift or an invitation to contribute to one, with the names that the screens show. */
export function getGiftObject(record: Partial<Gift & GiftInvitation> | undefined) {
  const id = record?.id || record?.playlistId;
  return {
    giftId: id,
    id,
    recipientName: record?.recipient?.fullName,
    recipientEmail: record?.recipient?.email,
    creatorName: record?.owner && fullNameOf(record.owner),
    ...record,
  };
}

export const isGift = (record: Gift | undefined) => !!record?.giftCode;

/** An invitation has both dates, null while it is open; a gift has neither. */
export const isGiftInvite = (
  record: Pick<Partial<GiftInvitation>, 'acceptedDate' | 'declinedDate'> | undefined,
): boolean => [record?.acceptedDate, record?.declinedDate].every(date => date === null || !!date);

export const getGiftSenderProfileId = (record: Gift | undefined) => record?.sender?.userProfileId;

/**
 * The factories are called while a screen renders. Those that only look something up need no memory of their own;
 * the others keep one selector a component until the id changes.
 */
export const useCreateSelectGiftById = (id: number | string) =>
  useMemo(
    () =>
      createSelector(
        [
          (state: RootState) => selectGiftInvite(state)[id],
          (state: RootState) => selectTempGiftInvite(state)[id],
          (state: RootState) => selectGift(state)[id],
        ],
        (invitation, opened, gift) => getGiftObject({ ...invitation, ...opened, ...gift }),
      ),
    [id],
  );

const isSender = (state: RootState, giftId: number) =>
  getGiftSenderProfileId(selectGift(state)[giftId]) === selectUserProfileId(state);

export const useCreateSelectIsGiftSender = (giftId: number) => (state: RootState) => isSender(state, giftId);

export interface GiftStepCount {
  count: number;
  total: number;
  /** The gift may be finished; for the sender, skipped contributors count here. */
  isReady: boolean;
  isComplete: boolean;
}

function hasOwnContent(state: RootState, gift: Gift) {
  const slides = state.playlists.playlistContent[gift.playlistId ?? 0]?.slides ?? [];
  const profileId = selectUserProfileId(state);
  return slides.some(slide => slide.userProfileId === profileId);
}

function countSteps(
  gift: Gift,
  steps: GiftSteps | undefined,
  hasContent: boolean,
  isOwnGift: boolean,
  hasContributors: boolean,
): GiftStepCount {
  const done = [!!steps?.greetingMessage?.txtLabel, hasContent || !!steps?.contentAssets];
  // The details are always there once the gift exists.
  if (isOwnGift) done.push(true, hasContributors);
  const count = done.filter(Boolean).length;
  const skipped = isOwnGift && !hasContributors && gift.isSkippedContributors ? 1 : 0;
  return {
    count,
    total: done.length,
    isReady: count + skipped === done.length,
    isComplete: count === done.length,
  };
}

export const useCreateSelectGiftStepCounter = (giftId: number) =>
  useMemo(
    () =>
      createSelector(
        [
          (state: RootState) => selectGift(state)[giftId],
          (state: RootState) => selectGiftSteps(state)[giftId],
          (state: RootState) => hasOwnContent(state, selectGift(state)[giftId] ?? {}),
          (state: RootState) => isSender(state, giftId),
          (state: RootState) => !!selectGiftContributors(state)[giftId]?.length,
        ],
        (gift, ...rest): Partial<GiftStepCount> => (gift ? countSteps(gift, ...rest) : {}),
      ),
    [giftId],
  );

/** The friends who can still be invited to contribute; for an id that is no gift, all accepted friends. */
export const useCreateSelectGiftSharableFriends = (giftId: number) =>
  useMemo(
    () =>
      createSelector(
        [
          (state: RootState) => state.friends.friends,
          (state: RootState) => selectGiftContributor(state)[giftId],
          (state: RootState) => selectGift(state)[giftId]?.recipient?.username,
        ],
        (friends, contributor, recipient) => {
          const accepted = friends.filter(({ status }) => status === FRIEND_STATE_SUCCESS);
          const sharableFriends = accepted.filter(
            ({ username }) => !contributor?.[username] && username !== recipient,
          );
          const byName = (list: Friend[]): Record<string, Friend> =>
            Object.fromEntries(list.map(friend => [friend.username, friend]));
          return {
            sharableFriends,
            sharableFriendsById: byName(sharableFriends),
            friendById: byName(accepted),
          };
        },
      ),
    [giftId],
  );

export const useCreateSelectGiftStepById = (giftId: number) => (state: RootState) =>
  selectGiftSteps(state)[giftId];

const isStepDone = (stepKey: string) => (giftId: number) => (state: RootState) =>
  !!selectGiftSteps(state)[giftId]?.[stepKey];
export const useCreateSelectIsDoneGiftStepDetail = isStepDone('detail');
export const useCreateSelectIsDoneGiftStepMessage = isStepDone('greetingMessage');
export const useCreateSelectIsDoneGiftStepContent = isStepDone('contentAssets');
export const useCreateSelectIsDoneGiftStepContributor = isStepDone('giftMembers');
/** True once anything was noted for the gift at all; the step does not matter. */
export const useCreateSelectIsDoneStep = (_stepKey: string, giftId: number) => (state: RootState) =>
  !!selectGiftSteps(state)[giftId];

export const useCreateSelectGiftContributorsById = (giftId: number) => (state: RootState) =>
  selectGiftContributors(state)[giftId];
export const useCreateSelectGiftIsCompletedById = (giftId: number) => (state: RootState) =>
  selectGift(state)[giftId]?.isCompleted;
export const useCreateSelectGiftIsSkippedContributorsById = (giftId: number) => (state: RootState) =>
  selectGift(state)[giftId]?.isSkippedContributors;
export const useCreateSelectGiftByFrameId = (frameId: string) => (state: RootState) =>
  selectFrameGift(state)[frameId];
export const useCreateSelectGreetingsByFrameId = (frameId: string) => (state: RootState) =>
  selectFrameGreetings(state)[frameId];

/** False until the list of unsupported models has loaded. */
export const useCreateSelectFrameWithGiftSupportByModel =
  (model: string | undefined) => (state: RootState) => {
    const unsupported = selectFramesNoGiftSupport(state);
    return unsupported !== undefined && !unsupported.includes(model ?? '');
  };
