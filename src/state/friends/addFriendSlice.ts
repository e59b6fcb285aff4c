import type { Action } from '@/core/action';

export type AddFriendState = {};

export const initialState: AddFriendState = {};

export function addFriend(state: AddFriendState = initialState, _action: Action): AddFriendState {
  return state;
}
