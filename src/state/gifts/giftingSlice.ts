import type { Action } from '@/core/action';

export type GiftingState = {};

export const initialState: GiftingState = {};

export function gifting(state: GiftingState = initialState, _action: Action): GiftingState {
  return state;
}
