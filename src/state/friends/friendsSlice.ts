import type { Action } from '@/core/action';
import type { Friend } from '@/core/records/friendRecords';

export interface FriendsState {
  friends: Friend[];
}

export const initialState: FriendsState = { friends: [] };

export function friends(state: FriendsState = initialState, _action: Action): FriendsState {
  return state;
}
