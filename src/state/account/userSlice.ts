import type { Action } from '@/core/action';

export interface UserState {
  token?: string;
  username?: string;
  userProfileId?: number;
}

export const initialState: UserState = {};

export function user(state: UserState = initialState, _action: Action): UserState {
  return state;
}
