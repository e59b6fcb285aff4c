import type { RootState } from '../rootState';

export const selectSeenNotification = (state: RootState) => state.activityFeed.seenNotification;
