import type { Action } from '@/core/action';

export type FriendActivitiesState = {};

export const initialState: FriendActivitiesState = {};

export function friendActivities(
  state: FriendActivitiesState = initialState,
  _action: Action,
): FriendActivitiesState {
  return state;
}
