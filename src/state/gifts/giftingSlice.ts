import type { Action, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { GiftChanges, GiftContributor, GiftFlags, GiftSetupDraft } from '@/core/records/giftRecords';
import { mapGiftContributors } from '../sliceHelpers';
import { giftGreetings, withSteps } from './giftGreetings';
import { type GiftingState, initialState } from './giftingState';
import { occasionOf, processGiftInvites, processGifts } from './giftLists';

export { type GiftingState, initialState };

function without<Value>(map: Record<string, Value>, key: number | string) {
  const { [key]: _removed, ...rest } = map;
  return rest;
}

const DETAILS = ['recipientName', 'recipientEmail', 'occasionTimezone', 'relationship', 'occasion'] as const;

const givenDetails = (draft: GiftSetupDraft): GiftSetupDraft =>
  Object.fromEntries(DETAILS.filter(key => draft[key]).map(key => [key, draft[key]]));

const givenFlags = ({ isCompleted, isSkippedContributors }: GiftFlags = {}): GiftFlags => ({
  ...(isCompleted !== undefined && { isCompleted }),
  ...(isSkippedContributors !== undefined && { isSkippedContributors }),
});

/** An empty date counts: it clears the held one. */
function changedOccasion(state: GiftingState, giftId: number, changes: GiftChanges) {
  const { occasion, occasionTimezone, occasionDate } = changes;
  if (!occasion && !occasionTimezone && occasionDate === undefined) return {};
  return {
    occasion: {
      ...occasionOf(state.gift[giftId]),
      ...(occasion && { name: occasion }),
      ...(occasionTimezone && { timezone: occasionTimezone }),
      ...(occasionDate !== undefined && { date: occasionDate }),
    },
  };
}

const withGift = (state: GiftingState, giftId: number, change: object): GiftingState => ({
  ...state,
  gift: { ...state.gift, [giftId]: { ...state.gift[giftId], ...change } },
});

/** The new gift stands with the details of its set-up until the next list response brings the service's record. */
function withCreatedGift(
  state: GiftingState,
  { giftId, playlistId, giftCode, setup }: ActionOf<'CREATE_GIFT_SUCCESS'>['payload'],
): GiftingState {
  if (!giftId) return state;
  const giftIds = [...state.giftIds, giftId];
  return {
    ...state,
    giftIds,
    giftCount: giftIds.length,
    gift: { ...state.gift, [giftId]: { ...setup, giftId, giftCode } },
    giftSteps: { ...state.giftSteps, [giftId]: { detail: setup } },
    giftPlaylistId: { ...state.giftPlaylistId, [String(playlistId)]: giftId },
    // Since then it may have been changed, or describe the next gift.
    giftSetup: state.giftSetup === setup ? {} : state.giftSetup,
  };
}

function withDetail(state: GiftingState, { giftId, ...draft }: ActionOf<'SET_GIFT_DETAIL'>['payload']) {
  const detail = givenDetails(draft);
  if (!giftId) return { ...state, giftSetup: { ...state.giftSetup, ...detail } };
  const changed = withGift(state, giftId, { ...detail, ...changedOccasion(state, giftId, detail) });
  return withSteps(changed, giftId, { detail: { ...state.giftSteps[giftId]?.detail, ...detail } });
}

/** The map by user name decides which friends can still be invited. */
const withContributors = (state: GiftingState, giftId: number, list?: GiftContributor[]): GiftingState => ({
  ...state,
  giftContributors: { ...state.giftContributors, [giftId]: list },
  giftContributor: { ...state.giftContributor, [giftId]: mapGiftContributors(list).contributorById },
});

export function gifting(state: GiftingState = initialState, action: Action): GiftingState {
  switch (action.type) {
    case types.GET_GIFTS_SUCCESS:
      return processGifts(state, action.payload.gifts);
    case types.CREATE_GIFT_SUCCESS:
      return withCreatedGift(state, action.payload);
    case types.DELETE_GIFT_SUCCESS: {
      const { giftId } = action.payload;
      const giftIds = state.giftIds.filter(id => id !== giftId);
      return {
        ...state,
        giftIds,
        giftCount: giftIds.length,
        gift: without(state.gift, giftId),
        giftSteps: without(state.giftSteps, giftId),
      };
    }
    case types.SET_GIFT_DETAIL:
      return withDetail(state, action.payload);
    case types.RESET_GIFT_SETUP:
      return { ...state, giftSetup: {} };
    case types.UPDATE_GIFT_SUCCESS: {
      const { giftId, changes = {} } = action.payload;
      return withGift(state, giftId, changedOccasion(state, giftId, changes));
    }
    case types.SET_GIFT_REMINDER_DATE: {
      const { giftId, date } = action.payload;
      return giftId ? withGift(state, giftId, { reminderDate: date }) : state;
    }
    case types.SET_GIFT_FLAGS: {
      const { giftId, data } = action.payload;
      return state.gift[giftId] ? withGift(state, giftId, givenFlags(data)) : state;
    }
    case types.GET_GIFT_FLAGS_SUCCESS: {
      const { giftId, data } = action.payload;
      const flags = { ...state.giftFlags?.[giftId], ...givenFlags(data) };
      return { ...state, giftFlags: { ...state.giftFlags, [giftId]: flags } };
    }
    case types.SET_GIFT_FRAMES_STEPS: {
      const { giftId, stepKey, stepValue } = action.payload;
      return withSteps(state, giftId, { [stepKey]: stepValue });
    }
    case types.SKIP_GIFT_FRAMES_INVITE: {
      const { giftId, stepKey } = action.payload;
      const held = state.giftSteps[giftId]?.[stepKey] as object | undefined;
      return withSteps(state, giftId, { [stepKey]: { ...held, status: 'skip' } });
    }

    case types.GET_GIFT_CONTRIBUTORS_SUCCESS: {
      const { giftId, giftContributors } = action.payload ?? {};
      return giftId ? withContributors(state, giftId, giftContributors) : state;
    }
    case types.REMOVE_GIFT_CONTRIBUTOR_SUCCESS: {
      const { giftId, contributorId } = action.payload;
      const left = state.giftContributors[giftId]?.filter(one => one.contributorId !== contributorId) ?? [];
      return withContributors(state, giftId, left);
    }

    case types.GET_GIFT_INVITES_SUCCESS:
      return processGiftInvites(state, action.payload.giftInvites);
    case types.GET_GIFT_INVITE:
      return { ...state, tempGiftInviteIds: [], tempGiftInvite: {} };
    case types.GET_GIFT_INVITE_SUCCESS: {
      const { giftInvite } = action.payload;
      const code = giftInvite?.contributorCode;
      if (!code) return state;
      const tempGiftInvite = { ...state.tempGiftInvite, [code]: giftInvite };
      return { ...state, tempGiftInviteIds: [code], tempGiftInvite };
    }
    case types.ACCEPT_GIFT_INVITE_SUCCESS:
    case types.DECLINE_GIFT_INVITE_SUCCESS:
    case types.ACCEPT_GIFT_INVITE_ERROR:
    case types.DECLINE_GIFT_INVITE_ERROR: {
      const { contributorCode } = action.payload;
      if (!contributorCode || !state.tempGiftInvite[contributorCode]) return state;
      const tempGiftInvite = without(state.tempGiftInvite, contributorCode);
      return { ...state, tempGiftInviteIds: [], tempGiftInvite };
    }

    case types.GET_FRAMES_NO_GIFTING_SUPPORT_SUCCESS:
      return { ...state, framesNoGiftSupport: action.payload.data };
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return giftGreetings(state, action);
  }
}
