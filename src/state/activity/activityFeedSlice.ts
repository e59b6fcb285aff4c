import type { Action } from '@/core/action';

export type ActivityFeedState = {};

export const initialState: ActivityFeedState = {};

export function activityFeed(state: ActivityFeedState = initialState, _action: Action): ActivityFeedState {
  return state;
}
