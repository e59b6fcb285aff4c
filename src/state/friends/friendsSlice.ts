import type { Action } from '@/core/action';

export type FriendsState = {};

export const initialState: FriendsState = {};

export function friends(state: FriendsState = initialState, _action: Action): FriendsState {
  return state;
}
