import type { Action } from '@/core/action';

export type UserActivitiesState = {};

export const initialState: UserActivitiesState = {};

export function userActivities(
  state: UserActivitiesState = initialState,
  _action: Action,
): UserActivitiesState {
  return state;
}
