import type { RootState } from '../rootState';

export const selectSeenNotification = (state: RootState) => state.activityFeed.seenNotification;
/** Asks for the next page of the feed; empty when there is none. */
export const selectActivityFeedLastKey = (state: RootState) => state.activityFeed.lastKey;
