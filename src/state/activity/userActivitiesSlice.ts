import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { UserActivity } from '@/core/records/activityRecords';

export interface UserActivitiesState {
  activities: UserActivity[];
  /** Set when a notification opened a conversation. */
  isShown: boolean;
}

const initialState: UserActivitiesState = { activities: [], isShown: false };

export function userActivities(
  state: UserActivitiesState = initialState,
  action: Action,
): UserActivitiesState {
  switch (action.type) {
    case types.SET_SHOWN_MEDIA_STATUS:
      return { ...state, isShown: action.payload.isShown };
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
