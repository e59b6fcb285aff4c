import type { Action } from '@/core/action';

export type InstagramState = {};

export const initialState: InstagramState = {};

export function instagram(state: InstagramState = initialState, _action: Action): InstagramState {
  return state;
}
