import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { GiftSteps, GreetingStep } from '@/core/records/giftRecords';
import { keepUnchanged, withChange } from '../keepUnchanged';
import type { GiftingState } from './giftingState';

export const withSteps = (state: GiftingState, giftId: number, steps: Partial<GiftSteps>): GiftingState => ({
  ...state,
  giftSteps: { ...state.giftSteps, [giftId]: { ...state.giftSteps[giftId], ...steps } },
});

const withGreeting = (state: GiftingState, giftId: number, change: GreetingStep) =>
  withSteps(state, giftId, { greetingMessage: { ...state.giftSteps[giftId]?.greetingMessage, ...change } });

const loading = { loading: true, error: '' };
const loaded = { loading: false, error: '' };

/** The greeting of a gift, and the gift and greetings that a redeemed frame holds. */
export function giftGreetings(state: GiftingState, action: Action): GiftingState {
  switch (action.type) {
    case types.GET_GIFT_GREETINGS:
    case types.CREATE_GIFT_GREETINGS:
    case types.UPDATE_GIFT_GREETINGS:
    case types.DELETE_GIFT_GREETINGS:
    case types.GET_GREETINGS_UPLOAD_URL:
      return withGreeting(state, action.payload.giftId, { meta: loading });
    case types.GET_GIFT_GREETINGS_ERROR:
    case types.CREATE_GIFT_GREETINGS_ERROR:
    case types.UPDATE_GIFT_GREETINGS_ERROR:
    case types.DELETE_GIFT_GREETINGS_ERROR:
    case types.GET_GREETINGS_UPLOAD_URL_ERROR: {
      const { giftId, error } = action.payload;
      return withGreeting(state, giftId, { meta: { loading: false, error } });
    }
    case types.GET_GIFT_GREETINGS_SUCCESS: {
      const { giftId, greetings } = action.payload;
      const greeting = greetings?.[0];
      return withSteps(state, giftId, {
        greetingMessage: { txtLabel: greeting?.message ?? '', ...greeting, meta: loaded },
      });
    }
    case types.DELETE_GIFT_GREETINGS_SUCCESS:
      return withSteps(state, action.payload.giftId, { greetingMessage: {} });

    case types.GET_FRAME_GIFT:
      return { ...state, frameGiftMeta: loading };
    case types.GET_FRAME_GIFT_ERROR:
      return { ...state, frameGiftMeta: { loading: false, error: action.payload.error } };
    case types.GET_FRAME_GIFT_SUCCESS: {
      const { frameId, gift } = action.payload;
      const held = state.frameGift[frameId];
      const frameGift = withChange(state.frameGift, { [frameId]: keepUnchanged(held, gift) });
      return { ...state, frameGiftMeta: loaded, frameGift };
    }
    case types.GET_FRAME_GIFT_GREETINGS:
      return { ...state, frameGreetingsMeta: loading };
    case types.GET_FRAME_GIFT_GREETINGS_ERROR:
      return { ...state, frameGreetingsMeta: { loading: false, error: action.payload.error } };
    case types.GET_FRAME_GIFT_GREETINGS_SUCCESS: {
      const { frameId, greetings } = action.payload;
      const held = state.frameGreetings[frameId];
      const frameGreetings = withChange(state.frameGreetings, { [frameId]: keepUnchanged(held, greetings) });
      return { ...state, frameGreetingsMeta: loaded, frameGreetings };
    }
    default:
      return state;
  }
}
